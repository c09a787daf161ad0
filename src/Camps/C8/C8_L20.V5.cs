/*
 * Builds a quiz of ten sentences, each with one verb missing, which the child fills in by dragging
 * a word. V5 gives SentenceBoards the pages, the four words and the part C8_L20_V5, and afterwards
 * moves the words to two places at the right. A page mostly holds an Until, with one node for the
 * time before the answer and the nodes that follow it. The order of the sentences is bound to the
 * part: it lays out the first two words for questions 0 to 5 and the last two from question 6 on.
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
    /// Gives the whole tree as one node, because Until takes a single node for the time before; the
    /// same tree with other poses then replaces it. The hollows lie 190 to each side of x, so for
    /// -90 they are at -280 and 100. The owls have 0 as their x since they are placed within their
    /// hollow, not on the page. A hollow of 360 has an inside of 309.6 and a mask radius of 154.8,
    /// just half of it, which makes the opening round.
    /// </summary>
    static Node OwlTree(float x, Pose left, Pose right) => AsOne(
        Near("oak", x, 60, 1180),
        Hollow(x - 190, 190, 360, Friend("owl", 0, left, .68f, -185, wears: "nightcap")),
        Hollow(x + 190, 190, 360, Friend("owl", 0, right, .68f, -185)),
        Pic("📫", x + 250, -270, 220));

    // The neighbours of the four tell of them. Two pictures with their words lie there, and from the seventh question on two others.
    public Node V5()
    {
        // Puts everything of a page into the Until. What has to stay through both states is
        // therefore written twice, in the first node and again among the later ones, like the moon
        // or the piano. Pages with something that simply stays, such as the queue for the
        // bathroom, call Page themselves and keep it outside the Until.
        static Node Hour(Place place, Mood hour, Node before, params Node[] then) => Page(place, hour, Until(before, then));
        // Kept in a variable because OnPages gets it first and its dragItemList is needed again
        // below.
        var part = new C8_L20_V5();
        // The order of the four words matters: TellQuestion switches items 0 and 1 on while
        // questionNum is below 6, and items 2 and 3 from then on. So the first six sentences need
        // lived or stood, and the last four shouted or ran. A sentence put in or moved across that
        // border would ask for a word that isn't lying there. Square brackets mark the missing
        // word, and it must be spelt as in the list. The Select at the end adds the null that
        // stands second in the tuples OnPages takes.
        var quiz = SentenceBoards.OnPages(part, Place.Forest, ["lived", "stood", "shouted", "ran"], [.. new (Node Page, string Line, string Reply)[]
        {
            (Hour(Place.Forest, Mood.Evening, OwlTree(-90, Pose.Stand, Pose.Read).Sized(1.2f).At(0, 50), OwlTree(-90, Pose.Ears, Pose.Ears).Sized(1.2f).At(0, 50), Pic("🎶", -760, 120, 330).Comes(.2f)),
                "This tree was their home. Two owls [lived] here.", "They lived there for a hundred years. Then came the music."),
            (Hour(Place.Forest, Mood.Night, AsOne(Pic("🌕", -150, 120, 780), Stand(-240, 1.05f)),
                    Pic("🌕", -150, 120, 780), Stand(-240, 1.05f).Turns(5, .2f, .5f).Turns(-5, .8f, .6f).Turns(0, 1.5f, .4f),
                    Friend("owl", 440, Pose.Ears, 1.1f, wears: "nightcap").Feels(Feeling.Tired)),
                "The cockerel [stood] on the cat's back.", "He stood there and sang, and nobody had asked him."),
            (Hour(Place.Farm, Mood.Evening, AsOne(Animal(Dog, 270, 1.5f, right: true, pose: Pose.Lie), Animal(Donkey, -260, 1.5f, right: true)),
                    Animal(Donkey, -260, 1.5f, right: true).Feels(Feeling.Surprised), Animal(Dog, 330, 1.4f, -140, true, Pose.Jump).Bobs(0, 110, .1f).Bobs(0, 110, .8f),
                    Pic("🎵", 40, 330, 230).Comes(.1f)),
                "The donkey [stood] on the dog's tail.", "That was the highest note of the night."),
            (Hour(Place.Room, Mood.Night, AsOne(Pic("🎹", -80, 20, 900), Hollow(-80, 220, 330, Animal("🐁", 0, 1.3f, -90, pose: Pose.Sleep))),
                    Pic("🎹", -80, 20, 900), Animal(Donkey, 560, 1.3f, pose: Pose.Wave), Animal("🐁", -80, 1.5f, 260, pose: Pose.Jump).Bobs(0, 90, .2f).Bobs(0, 90, .9f),
                    Pic("🎵", -560, 300, 230).Comes(.2f)),
                "A mouse [lived] in the piano.", "She lived there until the first song."),
            (Hour(Place.Garden, Mood.Day, AsOne(Pic("🍎", -100, 10, 860), Hollow(-180, -30, 300, Pic("🪱", 0, -20, 230)), Pic("📫", 480, -210, 320)),
                    Pic("🍎", -100, 10, 860), Hollow(-180, -30, 300), Animal(Donkey, -610, 1.4f, right: true, pose: Pose.Bow), Pic("🪱", 330, -210, 330).Moves(560, -210, .3f, 1.5f),
                    Pic("🧳", 540, -240, 200).Moves(770, -240, .3f, 1.5f)),
                "A worm [lived] in this apple.", "It was a good address. Then the donkey got hungry."),
            (Page(Place.Bathroom, [.. new[] { "dad", "jun", "bear", "panda" }.Zip(SideBySide(4, 245), (who, x) => Friend(who, x - 290, Pose.Stand, .95f).Feels(Feeling.Bored)),
                    Until(Near("door", 450, -20, 760), Animal(Donkey, 380, 1.2f, -240, pose: Pose.Cheer), Pic("🛁", 470, -130, 620), Pic("🎶", 130, 350, 200).Comes(.3f))]),
                "We [stood] in a queue for the bathroom.", "We stood there until Thursday."),
            (Hour(Place.Forest, Mood.Night, AsOne(Stand(-480, .85f), Pic("🎶", -130, 330, 230), Friend("owl", 330, Pose.Shout, 1.45f, wears: "nightcap")),
                    [.. new[] { Donkey, Dog, Cat, Rooster }.Select((who, i) => Animal(who, -720 + i * 210, who == Donkey ? 1 : .72f).Feels(Feeling.Scared)),
                        Friend("owl", 330, Pose.Stand, 1.45f, wears: "nightcap").Feels(Feeling.Proud)]),
                "\"Turn it down!\" [shouted] the owl.", "She shouted it in her nightcap, and it was quiet."),
            (Hour(Place.Hills, Mood.Night, AsOne(Friend(Robber, -360, Pose.Run, 1.25f).Feels(Feeling.Scared).Wears(Clothes.Barefoot), Friend(Robberess, 240, Pose.Run, 1.2f).Feels(Feeling.Scared).Wears(Clothes.Barefoot)),
                    [Friend(Robber, -360, Pose.Run, 1.25f).Walks(-500, .1f).Feels(Feeling.Scared).Wears(Clothes.Barefoot), Friend(Robberess, 240, Pose.Run, 1.2f).Walks(0, .1f).Feels(Feeling.Scared).Wears(Clothes.Barefoot),
                        .. Enumerable.Range(0, 4).Select(i => Pic("👞", 900 + i * 250, -260, 190).Moves(190 + i * 155, -260, .5f, 1.6f).Bobs(0, 50, .6f).Bobs(0, 50, 1.2f))]),
                "The robbers [ran] faster than their shoes.", "They ran over the hill, and the shoes came later."),
            (Page(Place.Party, Table(420, Ground, 620, 230, "#E5705A"), Until(AsOne(Friend("jun", -520, Pose.Run, 1.25f), Friend("mei", -130, Pose.Run, 1.2f), Pic("🎂", 420, 10, 270)),
                    Friend("jun", -520, Pose.Stand, 1.25f).Feels(Feeling.Surprised), Friend("mei", -130, Pose.Shrug, 1.2f).Feels(Feeling.Surprised), Pic("crumbs", 620, -90, 200),
                    Animal(Cat, 380, 1.05f, -125, pose: Pose.Cheer))),
                "The cake was free, so we [ran] to the table.", "We ran, but the cat was first."),
            (Page(Place.Theatre, Until(AsOne(Friend("🐸", -100, Pose.Shout, 1.6f)), Friend("🐸", -480, Pose.Clap, 1.4f), Stand(250, 1.02f).Turns(4, .3f, .5f).Turns(-4, .9f, .6f).Turns(0, 1.6f, .4f))),
                "\"One more song!\" [shouted] the frog.", "He shouted it every night. He was the only guest."),
        }.Select(a => (a.Page, (Node?)null, a.Line, a.Reply))]);
        // This has to come after OnPages, which is handed the part, since the loop needs the items
        // in its list. Words 0 and 2 share the place (775, 110), and words 1 and 3 share (775,
        // -90). They don't get in each other's way because TellQuestion has one pair active at a
        // time. It is the parent that moves, so each word needs one.
        foreach (var (i, word) in part.dragItemList.Index()) word.Parent!.Position = new(775, i % 2 == 0 ? 110 : -90);
        return quiz;
    }
}
