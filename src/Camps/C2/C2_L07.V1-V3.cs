/*
 * Builds three scenes about the zoo going to bed: a told story (V1), missing words to put on
 * pictures (V2) and questions with three things to choose from (V3). Each picture of the story,
 * and each one that follows an answer, has its own method returning a View, and the V methods only
 * put them in order. Within a View the order of the pieces is the depth: later ones lie over
 * earlier ones, so where InTheDark stands decides what is darkened. Pieces act by start times in
 * seconds, which have to be changed together where one waits for another.
 */
namespace Kestova.Camps;

// The zoo goes to bed. Some can't sleep, and one is as long as it yawns.
public sealed partial class C2_L07
{
    /// <summary>
    /// These strings are handed to Friend as who, so the same wolf, lion and tiger come back in the
    /// story, the word pictures and the questions. A change here changes them in all of those.
    /// </summary>
    const string Wolf = "🐾🐺", Lion = "🐾🦁", Tiger = "🐅";

    // Only here it's bright.
    static Node InTheDark(float x, float y) => Pic("dark around a light", x, y, 4600);

    /// <summary>
    /// The stalks stand a ninth of the width apart, so the seven of them span two thirds of it and
    /// stay on the oval: at 1560 the step is about 173 and the span 1040.
    /// </summary>
    static Node Straw(float x, float width) => Group("straw", x, Ground + 5, 0, 0,
        [
            Oval(0, 0, width, 110, "#FBE28A", "#D9A83F"),
            .. SideBySide(7, width / 9).Select((at, i) => Stroke(
                $"M {at - 30} {(i % 3 * 16) - 34} L {at + 34} {(i * 2 % 5 * 14) - 44}",
                9, i % 2 == 0 ? "#FFF0B0" : "#C9952F")),
        ]);

    // It yawns, and then it sleeps.
    static Node Yawns(string who, float x, float y, float size, float at = .2f) => Friend(who, x, Pose.Sit, size, y)
        .Feels(Feeling.Tired, at).Does(Pose.Sleep, at + 1.3f).Feels(Feeling.Asleep, at + 1.3f);

    /// <summary>
    /// For a sleeper who doesn't have to yawn first. The size is fixed at 1.2, and the caller gives
    /// only the place and the side of the head.
    /// </summary>
    static Node Asleep(string who, float x, float y, bool headRight)
    {
        // The direction isn't among the things given to Friend here, so it is set on the Actor
        // afterwards. A node without an Actor would fail at this line.
        var friend = Friend(who, x, Pose.Sleep, 1.2f, y);
        friend.Get<Actor>()!.FacesRight = headRight;
        return friend;
    }

    /// <summary>
    /// The six lines and the six views belong together by their order, from the owl's watch to
    /// everybody asleep, so a line can't be moved without its view.
    /// </summary>
    public Node V1()
    {
        var part = new IntroPart();
        Tell(part,
            ("owl", "Look at my watch! Good night, zoo!"),
            ("owl", "It's a wolf. Good night, wolf!"),
            ("mei", "The zebra is so tired. Good night, zebra!"),
            ("mei", "Good night, lion! Good night, tiger!"),
            ("owl surprised", "And the worm? It's yawning and yawning!"),
            ("mei happy", "Zzz! The whole zoo is asleep. Good night!"));
        return Scene(part, OwlsWatch(), WolfInTheMoon(), ZebraTakesTheBed(), LionAndTiger(), TheLongYawn(), UnderTheWorm());
    }

    // They look over the fence, to see how late it is.
    static Node OwlsWatch() => View(Place.Zoo, Mood.Evening, 1.4f, -200, 40,
        Friend("🦒", 230, Pose.Stand, 1.6f, -420), Friend("🐘", 690, Pose.Wave, 1.4f, -400),
        Friend("owl", -400, Pose.Hold, 1.7f, -540, "owl's watch/8").FacingRight(),
        Near("wildflowers", -820, -380, 700));

    /// <summary>
    /// The hill comes after the moon and before the wolf, so it hides the moon's lower edge and
    /// still carries the wolf. The wolf yawns at .6 and sleeps at .6 + 1.3 = 1.9. The moon grows
    /// until 2.4 and only then gets its face, because C2_L07_V1 changes the sprite once the scaling
    /// is over.
    /// </summary>
    static Node WolfInTheMoon() => View(Place.Zoo, Mood.Night, 1.3f, 0, 0,
        Pic("🌕", 240, 130, 620, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = "🌝" }),
        Oval(240, -560, 1700, 800, "#2C5E30", "#1F4A28"),
        Yawns(Wolf, 240, -200, 1.3f, .6f),
        Friend("owl", -690, Pose.Wave, 1.2f, -560).Looks(8, 4));

    // It isn't hers.
    static Node ZebraTakesTheBed()
    {
        // An empty group marks the spot in the bed. It has to be a piece of the same View as the
        // zebra, as the glide goes to its local position.
        var bed = Group("in bed", 330, 40, 0, 0);
        // The standing zebra glides for 1.3 seconds and leaves at 1.4, the moment the sleeping one
        // and the duvet appear. If the glide is made longer, those three times have to move with
        // it, or she vanishes on the way.
        return View(Place.Bedroom, Mood.Night, 1.3f, 0, 0,
            Pic("🛏️", 350, -60, 1000),
            bed,
            Pic("🦓", -420, -60, 560, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 1.3f, target = bed }).Leaves(1.4f),
            Pic("zebra sleeps", 350, 200, 860).Appears(1.4f),
            Duvet(560, -40, 520, 420, "#4A63C8", Side.Left).Appears(1.4f),
            Pic("💤", 40, 330, 230).Comes(1.9f),
            Friend("mei", -680, Pose.Hold, 1.3f, -500, "🧸").Feels(Feeling.Surprised).Looks(8, 2));
    }

    /// <summary>
    /// The dark is the first piece, so it covers only the jungle, and the sleepers stay bright. The
    /// mouse comes at .8, high above the lion, as if on top of him.
    /// </summary>
    static Node LionAndTiger() => View(Place.Jungle, Mood.Night, 1.3f, 0, 0,
        InTheDark(0, -100),
        Friend(Tiger, -430, Pose.Sleep, 1.4f, -300).Wears("nightcap", 0),
        Friend(Lion, 500, Pose.Sleep, 1.5f, -350).Wears("nightcap", 0),
        Friend("🐁", 590, Pose.Sleep, 1, 20).Floating().Comes(.8f),
        Pic("🧸", -60, -330, 300));

    // With each yawn it is longer.
    static Node TheLongYawn() => View(Place.Zoo, Mood.Night, 1.3f, 0, 0,
        Friend("owl", -640, Pose.Ears, 1.2f, -430).Feels(Feeling.Surprised),
        Group("worm", 200, -430, 0, 0, Pic("worm yawns", 0, 330, 768)).Grows(1.5f, .4f, .7f).Grows(1.4f, 1.3f, .2f).Grows(2, 1.6f, .7f).Grows(1.9f, 2.4f, .2f).Grows(2.4f, 2.7f, .7f));

    /// <summary>
    /// Only the moon comes before the dark and is dimmed by it. Tiger and lion lie with their heads
    /// to opposite sides, and the worm comes after them in the list, so it lies across both.
    /// </summary>
    static Node UnderTheWorm() => View(Place.Zoo, Mood.Night, 1.3f, 0, 0,
        Pic("moon asleep", 130, 330, 400),
        InTheDark(130, 0),
        Straw(100, 1560),
        Asleep(Tiger, -130, -170, headRight: false),
        Asleep(Lion, 520, -250, headRight: true),
        // Everybody lies on the same pillow.
        Friend(Worm, 120, Pose.Sleep, 2.1f, -400),
        Friend("mei", -740, Pose.Hush, 1.25f, -480));

    /// <summary>
    /// One of the things to choose from, standing on the ground under its name. Its box is always
    /// 400 by 480, whatever the size of the friend, so a small cow is as easy to hit as a big
    /// rabbit.
    /// </summary>
    static Node Stands(string name, string who, float x, float size = 1.1f) => Spot(name, x, -190, 400, 480, Friend(who, x, Pose.Stand, size, NearFeet));

    // Each word is put on a picture, which goes on.
    public Node V2()
    {
        // Each entry has the task, the right word, two wrong ones, the line that follows and a
        // function that builds the picture for both states, with found telling which. The wrong
        // words are the next two in the round wolf, worm, watch, yawn, zoo: for yawn they are zoo
        // and wolf. A piece may be null, like the bell before the watch is found. The bathroom
        // leaves out its own bath because Bath brings one with Mei in it. At the zoo the bars come
        // after Mei and the fox, so it's those two who are behind them, and the lion stands
        // outside.
        return MissingWords.Ask(new NamedHere(), Place.Garden,
            // This one only blows at candles.
            new($"{FindTheWord("wolf")}. Put it on the picture.", "wolf", "worm, watch", "Puff! Thank you, wolf!", new(Place.Party), found =>
            [
                Friend(Wolf, 210, found ? Pose.Cheer : Pose.Sit, 1.6f, Feet),
                Table(-430, -330, 560, 200),
                Pic(found ? "blown out cake" : "🎂", -430, -40, 430),
                found ? AsOne(Pic("💨", -130, 60, 280).Mirrored(), Friend("🐖", -820, Pose.Cheer, 1, Feet)) : Friend("🐖", -820, Pose.Stand, 1, Feet).Feels(Feeling.Surprised),
            ]),
            new($"Now find the word {Marked("worm")}.", "worm", "watch, yawn", "Oh! That isn't a noodle!", new(Place.Kitchen, Mood.Evening), found =>
            [
                Friend("bear", -530, found ? Pose.Head : Pose.Point, 1.35f, Feet).Feels(found ? Feeling.Surprised : Feeling.Hungry).FacingRight(),
                Friend(Worm, 90, found ? Pose.Cheer : Pose.Stand, found ? 1.5f : 1.2f, -150).Floating(),
                Pic("🍜", 90, -190, 720).Mirrored(),
            ]),
            new($"{FindTheWord("watch")}.", "watch", "yawn, zoo", "Ring, ring! Wake up, Mei!", new(Place.Bedroom) { Without = Furnishing.Bed }, found =>
            [
                found ? Friend("mei", -480, Pose.Ears, 1.3f, Feet).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised) : Friend("mei", -480, Pose.SleepInBed, 1.1f, Feet),
                found ? Pic("owl's watch/awake", 200, -50, 700).Wobbles(16, .1f, .1f).Wobbles(16, .5f, .1f) : Pic("owl's watch/7", 250, -90, 620),
                found ? Pic("🔔", 520, 240, 230).Wobbles(20, .3f) : null,
            ]),
            new($"Now find the word {Marked("yawn")}.", "yawn", "zoo, wolf", "Yawn! Good night, Mei.", new(Place.Bathroom, Mood.Night) { Without = Furnishing.Bath }, found =>
            [
                Bath(-110, -230, 1300,
                    Friend("mei", -110, Pose.Think, 1.5f, -400).Feels(found ? Feeling.Asleep : Feeling.Tired),
                    found ? AsOne(Pic("rubber-duck", -110, 340, 220).Comes(.3f), Pic("💤", 240, 260, 230).Comes(.6f)) : Pic("rubber-duck", 290, -60, 240)),
            ]),
            // Who is at the zoo to look at whom?
            new($"And the last one: {Marked("zoo")}.", "zoo", "wolf, worm", "Look! The lion is looking at Mei!", new(Place.Zoo), found => found
                ? [Friend("mei", -520, Pose.Wave, 1.2f, -330), Friend("fox", -150, Pose.Shrug, 1.2f, -330),
                    AsOne([.. SideBySide(6, 170).Select(x => Plank(x - 350, -60, 34, 780, "#8A93A8")), Plank(-350, 330, 940, 40, "#8A93A8")]),
                    Friend(Lion, 400, Pose.Hold, 1.4f, Feet, "📷"), Friend("🐁", 400, Pose.Cheer, .9f, 250)]
                : [Friend("🐘", -580, Pose.Wave, 1.5f, -330), Friend(Lion, 30, Pose.Sit, 1.35f, -330), AsOne(SideBySide(2, 620).Select(x => Pic("scenery/fence", x - 300, -290, 640).Floating()))]));
    }

    // It's late, but whoever is found has better things to do than to sleep.
    public Node V3() => AskOnPages(Place.Zoo, "owl",
        new QuestionPage("w, w … He sings to the moon!", "wolf", View(Place.Forest, Mood.Night, 1.3f, 0, 0,
            Pic("🌕", -60, 380, 240), Stands("lion", Lion, -620, .85f), Spot("wolf", 60, Friend(Wolf, 60, Pose.Stand, 1.5f, NearFeet)), Stands("tiger", Tiger, 680, .95f)),
            "Hush, wolf! The moon is asleep!").Then(MoonInItsCap()),
        new QuestionPage("Its name begins with z. Who is it?", "zebra", View(Place.Zoo, Mood.Evening, 1.4f, 200, 60,
            Stands("tiger", Tiger, -620), Spot("zebra", 60, Friend("🦓", 60, Pose.Stand, 1.5f, NearFeet)), Stands("cow", "🐄", 690, .9f)),
            "Its stripes are wet!").Then(StripesOnTheLine()),
        new QuestionPage("w, w … What is it?", "watch", View(Place.Bedroom, Mood.Night, 1.4f, -100, 60,
            Spot("teddy", "🧸", -620, -250, 380), Spot("watch", 60, Pic("owl's watch/10", 60, -110, 640)), Spot("clock", "⏰", 680, -260, 350)).Bare(),
            "Look, the worm is going round and round!").Then(RoundAndRound()),
        new QuestionPage("w, w … It's long and pink.", "worm", View(Place.Garden, Mood.Evening, 1.7f, 0, 60,
            Stands("rabbit", "🐇", -620, 1.3f), Spot("worm", 60, Friend(Worm, 60, Pose.Stand, 1.7f, NearFeet)), Stands("snake", "🐍", 680)),
            "Jump, Fox! The worm is a rope!").Then(OverTheWorm()),
        new QuestionPage("His name ends with x. Who is it?", "fox", View(Place.Park, Mood.Night, 1.4f, 0, 60,
            Stands("bear", "bear", -620, .95f), Spot("fox", 60, Friend("fox", 60, Pose.Think, 1.45f, NearFeet)), Stands("mouse", "mouse", 690, 1.2f)),
            "Look! Fox can be an x!").Then(TwoOfThem()));

    /// <summary>
    /// Follows the wolf question. The moon lies under the dark, while the owl and the wolf come
    /// after it and stay bright.
    /// </summary>
    static Node MoonInItsCap() => View(Place.Forest, Mood.Night, 1.9f, 0, 300,
        Pic("moon asleep", 130, -40, 900).Floating().Wobbles(3, .2f),
        InTheDark(130, 0),
        Friend("owl", -640, Pose.Hush, 1.6f, -640).Looks(8, -4),
        Friend(Wolf, 700, Pose.Sit, 1.3f, -560).Feels(Feeling.Surprised));

    /// <summary>
    /// Five drops hang 165 apart, by turns at -90 and -150, and all fall to -330. Each starts .2
    /// after the one before, so the last falls from 1.0 to 1.6. The plain zebra comes after the
    /// dark, so that she stands out against her stripes on the line.
    /// </summary>
    static Node StripesOnTheLine() => View(Place.Garden, Mood.Night, 1.4f, 100, 60,
        Plank(-100, 40, 46, 860, "#7A6A8C"),
        Pic("stripes on a line", 430, 60, 1080).Wobbles(2, .2f),
        AsOne(Enumerable.Range(0, 5).Select(i => Pic("💧", 60 + i * 165, -90 - i % 2 * 60, 70).Moves(60 + i * 165, -330, .2f + i * .2f, .6f))),
        InTheDark(-200, 0),
        Pic("plain zebra", -400, -90, 820),
        Friend("owl", 800, Pose.Laugh, 1, NearFeet));

    /// <summary>
    /// The group has its middle at 0, 60, just like the watch, and the worm sits a little above
    /// that point. Turning the group therefore leads the worm around the dial, where turning the
    /// worm itself would only spin it on the spot. The round starts at .1 and takes 3 seconds.
    /// </summary>
    static Node RoundAndRound() => View(Place.Bedroom, Mood.Night, 1.9f, 300, 0,
        Pic("owl's watch/10", 0, 60, 1500),
        InTheDark(0, 60),
        Group("round", 0, 60, 0, 0, Friend(Worm, 0, Pose.Cheer, 1.7f, 40).Floating()).Turns(-360, .1f, 3),
        Friend("owl", -740, Pose.Eyes, 1.3f, -560).Feels(Feeling.Surprised)).Bare();

    /// <summary>
    /// The owl and Mei stand equally far from the middle, one at each end of the rope. The rope
    /// comes after the fox in the list and so passes in front of him.
    /// </summary>
    static Node OverTheWorm() => View(Place.Playground, Mood.Evening, 1.4f, 0, 60,
        Friend("owl", -620, Pose.Wave, 1.25f, NearFeet).FacingRight(),
        Friend("mei", 620, Pose.Wave, 1.25f, NearFeet),
        Friend("fox", 0, Pose.Jump, 1.25f, -320).Feels(Feeling.Laughs),
        Pic("worm as a rope", 0, -60, 1000).Floating());

    /// <summary>
    /// The two cones are 800 apart, one for the fox at -380 and one for the letter at 420. They
    /// come first so that both stand in the light and not behind it. The letter bobs at .3 and
    /// again at 1.
    /// </summary>
    static Node TwoOfThem() => View(Place.Theatre, 1.4f, 0, 0,
        AsOne(SideBySide(2, 800).Select(x => Stretched("cone of light", x, 0, 900, 1150))),
        Pic(Doing("fox", Pose.Jump), -380, -40, 1060),
        ClayLetters.Clay("x/cheers/glad/#FF8A3D", 420, -440, 860).Bobs(0, 60, .3f).Bobs(0, 60, 1));
}
