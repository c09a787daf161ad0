/*
 * Builds two quizzes of ten sentences each, in which a verb in square brackets is the word to be
 * filled in: V5 tells of the neighbours, V8 of the robbers. A page pairs its picture with what
 * comes of it, mostly through Until, and with a reply that uses the story's next beat. Both
 * methods work in the same order: make the part, let SentenceBoards build the board with it, and
 * only then go through the part's dragItemList to hang a picture card on each word.
 */
using static Kestova.Camps.Musicians;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// A picture shows what the verb says, and with the word comes what that led to.
public sealed partial class C8_L20
{
    // Somebody is at home there, with the light on.
    static Node Hollow(float x, float y, float size, params IEnumerable<IPiece?> with) => Group("hollow", x, y, size, size,
        Pill("rim", 0, 0, size, size, "#7A4E33"),
        Group("inside", 0, 0, size * .86f, size * .86f, [new Mask { Radius = size * .43f }, Flat("light", 0, 0, size, size, "#FFE07A", 0), .. with])).Meant();

    /// <summary>
    /// The poses are parameters because the tree is drawn twice, before and after the word, with
    /// only the owls changed. Both calls use the same x, size and offset, so the tree doesn't jump.
    /// With x at -90 the hollows lie at -280 and 100, and in a hollow of 360 the round mask has a
    /// radius of 154.8, half the width of the inside, which cuts off whatever of the owl reaches
    /// past the rim.
    /// </summary>
    static Node OwlTree(float x, Pose left, Pose right) => AsOne(
        Near("oak", x, 60, 1180),
        Hollow(x - 190, 190, 360, Friend("owl", 0, left, .68f, -185, wears: "nightcap")),
        Hollow(x + 190, 190, 360, Friend("owl", 0, right, .68f, -185)),
        Pic("📫", x + 250, -270, 220));

    // The neighbours of the four tell of them. Two pictures with their words lie there, and from the seventh question on two others.
    public Node V5()
    {
        // The backdrop stays outside Until, so place and light hold while the picture changes.
        // Whatever should still be seen afterwards has to be repeated in then at the same spot, as
        // the piano is at -80, 20. Pages with figures that stay throughout, like the queue for the
        // bathroom, call Page themselves and wrap only the changing piece.
        static Node Hour(Place place, Mood hour, Node before, params Node[] then) => Page(new Backdrop(place, hour), Until(before, then));
        var part = new C8_L20_V5();
        // The order of the questions matters. The first six are answered by "lived" or "stood",
        // the last four by "shouted" or "ran", which fits the two pairs of words that take turns
        // on the same spots. A question with "ran" among the first six would ask for a word from
        // the other pair. The bracketed verb must be spelled as in the word list.
        var quiz = SentenceBoards.OnPages(part, Place.Forest, ["lived", "stood", "shouted", "ran"], [.. new (Node Page, string Line, string Reply)[]
        {
            (Hour(Place.Forest, Mood.Evening, OwlTree(-90, Pose.Stand, Pose.Read).Sized(1.2f).At(0, 50), OwlTree(-90, Pose.Ears, Pose.Ears).Sized(1.2f).At(0, 50), Pic("🎶", -760, 120, 330).Floating().Comes(.2f)),
                "This tree was their home. Two owls [lived] here.", "They lived there for a hundred years. Then came the music."),
            (Hour(Place.Forest, Mood.Night, AsOne(Pic("🌕", -150, 120, 780).Floating(), Stand(-240, 1.05f)),
                    Pic("🌕", -150, 120, 780).Floating(), Stand(-240, 1.05f).Turns(5, .2f, .5f).Turns(-5, .8f, .6f).Turns(0, 1.5f, .4f),
                    Friend("owl", 440, Pose.Ears, 1.1f, wears: "nightcap").Feels(Feeling.Tired)),
                "The cockerel [stood] on the cat's back.", "He stood there and sang, and nobody had asked him."),
            (Hour(Place.Room, Mood.Night, AsOne(Pic("🎹", -80, 20, 900), Hollow(-80, 220, 330, Animal("🐁", 0, 1.3f, -90, pose: Pose.Sleep))),
                    Pic("🎹", -80, 20, 900), Animal(Donkey, 560, 1.3f, pose: Pose.Wave), Animal("🐁", -80, 1.5f, 260, pose: Pose.Jump).Bobs(0, 90, .2f).Bobs(0, 90, .9f),
                    Pic("🎵", -560, 300, 230).Floating().Comes(.2f)),
                "A mouse [lived] in the piano.", "She lived there until the first song."),
            (Hour(Place.Farm, Mood.Evening, AsOne(Animal(Dog, 270, 1.5f, right: true, pose: Pose.Lie), Animal(Donkey, -260, 1.5f, right: true)),
                    Animal(Donkey, -260, 1.5f, right: true).Feels(Feeling.Surprised), Animal(Dog, 330, 1.4f, -140, true, Pose.Jump).Bobs(0, 110, .1f).Bobs(0, 110, .8f),
                    Pic("🎵", 40, 330, 230).Floating().Comes(.1f)),
                "The donkey [stood] on the dog's tail.", "That was the highest note of the night."),
            (Hour(Place.Garden, Mood.Day, AsOne(Pic("🍎", -100, 10, 860), Hollow(-180, -30, 300, Pic("🪱", 0, -20, 230).Floating()), Pic("📫", 480, -210, 320)),
                    Pic("🍎", -100, 10, 860), Hollow(-180, -30, 300), Animal(Donkey, -610, 1.4f, right: true, pose: Pose.Bow), Pic("🪱", 330, -210, 330).Moves(560, -210, .3f, 1.5f),
                    Pic("🧳", 540, -240, 200).Moves(770, -240, .3f, 1.5f)),
                "A worm [lived] in this apple.", "It was a good address. Then the donkey got hungry."),
            (Page(Place.Bathroom, [.. new[] { "dad", "jun", "bear", "panda" }.Zip(SideBySide(4, 245), (who, x) => Friend(who, x - 290, Pose.Stand, .95f).Feels(Feeling.Bored)),
                    Until(Near("door", 450, -20, 760), Animal(Donkey, 380, 1.2f, -240, pose: Pose.Cheer), Pic("🛁", 470, -130, 620), Pic("🎶", 130, 350, 200).Floating().Comes(.3f))]),
                "We [stood] in a queue for the bathroom.", "We stood there until Thursday."),
            (Hour(Place.Forest, Mood.Night, AsOne(Stand(-480, .85f), Pic("🎶", -130, 330, 230).Floating(), Friend("owl", 330, Pose.Shout, 1.45f, wears: "nightcap")),
                    [.. new[] { Donkey, Dog, Cat, Rooster }.Select((who, i) => Animal(who, -720 + i * 210, who == Donkey ? 1 : .72f).Feels(Feeling.Scared)),
                        Friend("owl", 330, Pose.Stand, 1.45f, wears: "nightcap").Feels(Feeling.Proud)]),
                "\"Turn it down!\" [shouted] the owl.", "She shouted it in her nightcap, and it was quiet."),
            (Hour(Place.Hills, Mood.Night, AsOne(Friend(Robber, -360, Pose.Run, 1.25f).Feels(Feeling.Scared).Wears(Clothes.Barefoot), Friend(Robberess, 240, Pose.Run, 1.2f).Feels(Feeling.Scared).Wears(Clothes.Barefoot)),
                    [Friend(Robber, -360, Pose.Run, 1.25f).Walks(-500, .1f).Feels(Feeling.Scared).Wears(Clothes.Barefoot), Friend(Robberess, 240, Pose.Run, 1.2f).Walks(0, .1f).Feels(Feeling.Scared).Wears(Clothes.Barefoot),
                        .. Enumerable.Range(0, 4).Select(i => Pic("👞", 900 + i * 250, -260, 190).Moves(190 + i * 155, -260, .5f, 1.6f).Bobs(0, 50, .6f).Bobs(0, 50, 1.2f))]),
                "The robbers [ran] faster than their shoes.", "They ran over the hill, and the shoes came later."),
            (Page(Place.Theatre, Until(AsOne(Friend("🐸", -100, Pose.Shout, 1.6f)), Friend("🐸", -480, Pose.Clap, 1.4f), Stand(250, 1.02f).Turns(4, .3f, .5f).Turns(-4, .9f, .6f).Turns(0, 1.6f, .4f))),
                "\"One more song!\" [shouted] the toad.", "He shouted it every night. He was the only guest."),
            (Page(Place.Party, Table(420, Ground, 620, 230, "#E5705A"), Until(AsOne(Friend("jun", -520, Pose.Run, 1.25f), Friend("mei", -130, Pose.Run, 1.2f), Pic("🎂", 420, 10, 270)),
                    Friend("jun", -520, Pose.Stand, 1.25f).Feels(Feeling.Surprised), Friend("mei", -130, Pose.Shrug, 1.2f).Feels(Feeling.Surprised), Pic("crumbs", 620, -90, 200),
                    Animal(Cat, 380, 1.05f, -125, pose: Pose.Cheer))),
                "The cake was free, so we [ran] to the table.", "We ran, but the cat was first."),
        }.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]);
        // Same order as the word list above, since pictures are matched by index: seen[3], Jun
        // running, belongs to "ran". A fifth word without a fifth picture would end in an index
        // error.
        Sprite[] seen = [Lived, Stood, Shouted, Doing("jun", Pose.Run)];
        foreach (var (i, word) in part.dragItemList.Index())
        {
            // Even indexes go to the upper place and odd ones to the lower, so "lived" and
            // "shouted" share y 80, and "stood" and "ran" share -280. The parent is moved, not the
            // word, so the word keeps its place within it.
            word.Parent!.Position = new(775, i % 2 == 0 ? 80 : -280);
            // The card is a child of the word and sits 175 above its centre, so it goes along
            // wherever the word is moved.
            word.Add(Panel("card", 0, 175, 250, 210, Color.White, Pic(seen[i], 0, 0, 225)));
        }
        return quiz;
    }

    // The robbers' side of the story, from their last cake to their new neighbours.
    public Node V8()
    {
        // The common floor of these scenes. Figures on top of others get their own height instead:
        // in the moonlit tower the dog stands at -430, the cat at -70 and the cockerel at 210.
        const float foot = -430;
        // Robbers are often drawn twice on a page, before and after the word. One default size and
        // floor keep the two drawings in line, so only the x, the pose and what is held need to be
        // given.
        static Node Thief(string who, float x, Pose pose, float size = 1.15f, Sprite? holds = null) => Friend(who, x, pose, size, foot, holds);
        // Unlike the Hour in V5, this one doesn't wrap its pieces in Until. Each caller chooses
        // what changes and what stays: the cake and table stand beside Until, the robber's wife
        // inside it.
        static Node Hour(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(place, 1.25f, hour, with);
        // Within V8 this name hides Kit's Table, so the call has to name Kit. The top comes out at
        // -430 + 230 = -200, which is the height at which the donkey appears on the table.
        static Node Table(float x, float width) => Kit.Table(x, foot, width, 230, "#E5705A");
        var part = new C8_L20_V8();
        // The theatre page given first is the closing picture and no question. Six words serve ten
        // sentences: "stood", "lived", "played" and "ate" are each right twice, "shouted" and
        // "ran" once.
        var quiz = SentenceBoards.Closing(part, Place.Theatre,
            Page(Place.Theatre,
                new Confetti(), Plays(Donkey, "🎸", -640, 1.15f), Plays(Dog, "🥁", -230, 1.2f), Plays(Cat, "🎻", 150, 1.15f), Plays(Rooster, "🎺", 470, 1), Friend(Robber, 770, Pose.Clap, .95f)),
            ["stood", "lived", "shouted", "played", "ran", "ate"],
            (Hour(Place.Room, Mood.Night, Thief(Robber, -640, Pose.Eat, holds: "🍰"),
                Until(Thief(Robberess, 210, Pose.Eat, holds: "🍰"), Thief(Robberess, 230, Pose.Fall).Feels(Feeling.Scared), Animal(Donkey, -210, 1.15f, -200, pose: Pose.Cheer)),
                    Table(-210, 520), Pic("🎂", -210, -70, 270)),
                "Every night the robbers [ate] a cake.", "They ate it all. Then somebody came to supper."),
            (Hour(Place.Forest, Mood.Night, Pic("🌕", -60, 130, 800).Floating(), Animal(Dog, -120, 1.5f, foot),
                Animal(Cat, -20, 1.05f, -70), Then(Animal(Rooster, 20, .75f, 210, pose: Pose.Cheer).Comes(.2f))),
                "Outside, a cat [stood] on a dog.", "And who stood on the cat? A cockerel!"),
            (Hour(Place.Hills, Mood.Night, Animal(Rooster, -260, 1.7f, foot, pose: Pose.Cheer), Pic("📢", 120, -40, 300).Floating(),
                Until(Pic("⏰", 440, -240, 400), Pic("⏰", 440, -240, 400).Turns(90, .2f, .4f), Pic("💥", 440, 40, 260).Floating().Comes(.1f))),
                "\"Good morning!\" [shouted] the cockerel at midnight.", "He shouted so loudly that the clock stopped."),
            (Hour(Place.Hills, Mood.Night, Until(AsOne(Thief(Robber, 270, Pose.Run).Feels(Feeling.Scared), Thief(Robberess, -300, Pose.Run).Feels(Feeling.Scared)),
                    Thief(Robber, 270, Pose.Run).Walks(-40, 0).Feels(Feeling.Scared), Thief(Robberess, -300, Pose.Run).Walks(-520, 0).Feels(Feeling.Scared),
                    Animal("🐌", 450, .9f, foot).Feels(Feeling.Surprised).Comes(.4f))),
                "\"A monster!\" The robbers [ran] away.", "They ran past a snail. She was very surprised."),
            (Hour(Place.Garden, Mood.Rain, Until(Friend(Robber, -130, Pose.Wave, .95f, -70).Meant(), Friend(Robber, -130, Pose.Hold, .95f, -70, "☂️").Meant()), Pic("old-boot", 10, -100, 800),
                    Hollow(-50, -110, 220, Friend(Robberess, 0, Pose.Stand, .6f, -240)), Pic("📫", -560, -230, 330)),
                "Their new home was small. They [lived] in an old boot.", "It was the left one. The right one was wet."),
            (Page(Place.Theatre, Pic("scenery/small piano", -430, -190, 700), AsOne(Animal(Donkey, -10, 1.6f, -270).Turned(-26)).Bobs(0, 40, .2f).Bobs(0, 40, .9f),
                Then(Pic("🎵", -620, 260, 300).Floating().Comes(.1f), Friend("mouse", 480, Pose.Ears, 1.2f).Comes(.2f))),
                "One evening the donkey [played] the piano.", "Four big hooves, and one small note."),
            (Page(Place.Theatre, [.. new[] { "mei", "jun", "panda" }.Select((who, i) => AsOne(Pic("🪑", -700 + i * 310, -250, 330), Friend(who, -700 + i * 310, Pose.Sit, .95f, -310))),
                    Until(Friend(Robber, 330, Pose.Shoulders, 1.35f), Friend(Robber, 330, Pose.Clap, 1.35f).Feels(Feeling.Happy))]),
                "There was no chair for the robber, so he [stood].", "He stood there until the last song, and clapped."),
            (Hour(Place.Theatre, Mood.Day, Plays(Cat, "🎻", -250, 1.7f, foot),
                Until(Friend("mouse", 220, Pose.Listen, 1.4f, foot), Friend("mouse", 220, Pose.Cry, 1.4f, foot), Friend(Robber, 530, Pose.Cry, .95f, foot))),
                "The cat [played] the violin.", "It was so sad that even the robber cried."),
            (Hour(Place.Room, Mood.Evening, Until(AsOne(Animal(Dog, 120, 1.7f, foot, pose: Pose.Eat), Pic("🎼", -330, -300, 330)), Animal(Dog, 120, 1.7f, foot, pose: Pose.Cheer),
                Pic("🎵", -260, 150, 260).Floating().Comes(.1f), Pic("🎶", -560, 300, 260).Floating().Comes(.5f))),
                "The dog was hungry and [ate] the music.", "He ate it, and then he sang it."),
            (Hour(Place.Forest, Mood.Evening, Home(-220, -70, .9f), Then(Thief(Robber, 560, Pose.Sweep, .85f).Comes(.1f))),
                "This was their home for ever. They all [lived] here.", "The robbers lived there, too, and swept the floor."));
        // Follows the order of the six words, not of the questions: the fourth picture, Musician,
        // goes with "played", and the panda with cake goes with "ate".
        Sprite[] seen = [Stood, Lived, Shouted, Musician, Doing("jun", Pose.Run), Doing("panda", Pose.Eat, "🍰")];
        // Zip stops at the shorter list, so a word added without a picture would simply get no
        // card, with no error as in V5. The cards sit left of the words here, reaching from -305
        // to -165 beside each centre.
        foreach (var (word, picture) in part.dragItemList.Zip(seen)) word.Add(Panel("card", -235, 0, 140, 140, Color.White, Pic(picture, 0, 0, 130)));
        return quiz;
    }
}
