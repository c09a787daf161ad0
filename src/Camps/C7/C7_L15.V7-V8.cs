/*
 * Builds a riddle dialogue on a park bench and a quiz of ten questions, each with a picture of its
 * own to follow the answer. For the quiz, Asked lays out three or four choices drawn by Look,
 * which uses Hung for things on the string and Served for food, and then adds the closing picture
 * that its caller made. V7 needs none of this: it seats its two friends with small local functions
 * and hands the pictures to TalkInPictures in speaking order.
 */
namespace Kestova.Camps;

// The lonely cloud goes wherever there is mooncake, and gets fatter with each piece.
public sealed partial class C7_L15
{
    /// <summary>A lantern hangs on a string from tree to tree, and gives light.</summary>
    static Node Hung(float x, Node lantern) => AsOne(Cord("#8A5A3C", 8, new(-2800, 445), new(2800, 445)), Cord("#8A5A3C", 8, new(x, 445), new(x, 150)), Warm(x, 0, 800), lantern);

    // What can be eaten lies on a table.
    static Node Served(Sprite what, float x, float size) => AsOne(Table(x, Ground, 520, 170, "#E5484D"), Oval(x, Ground + 178, 400, 60, "#FFFFFF", "#D8E4F2"), Pic(what, x, Ground + 180 + size * .43f, size));

    // Each in its place.
    static Node Look(string what, float x) => what switch
    {
        "full moon" => FullMoon(x, 240, 330),
        "mooncake" => Served(Mooncake, x, 400),
        "pomelo" => Served(Pomelo, x, 440),
        "riddle" => Hung(x - 40, Pic(Riddle, x - 40, 0, 460)),
        "autumn" => Pic("autumn tree", x, -20, 660),
        "cloud" => Pic("☁️", x, 190, 540),
        "together" => Together("mei", Pose.Hug, "jun", x, 1.05f),
        "hug" => Together("fox", Pose.Hug, "bear", x, .95f),
        "alone with a riddle" => AsOne(Hung(x - 40, Pic(Riddle, x - 40, 220, 240)), Friend("panda", x, Pose.Think, .8f)),
        "alone with a cake" => Friend("owl", x, Pose.Eat, 1.15f, holds: Mooncake),
        "a whole mooncake" => AsOne(Friend("fox", x - 140, Pose.Eat, .95f, holds: Mooncake), Friend("mouse", x + 160, Pose.Beg, 1).Feels(Feeling.Sad)),
        "a whole pomelo" => AsOne(Friend("panda", x - 130, Pose.Hold, .95f, holds: Pomelo), Friend("rabbit", x + 170, Pose.Beg, .8f).Feels(Feeling.Sad)),
        "spring" => Pic("spring tree", x, -20, 660),
        "summer" => Pic("🏖️", x, Ground + 260, 560),
        "snowman" => Pic("⛄", x, Ground + 260, 540),
        "sheep" => Friend("🐑", x, Pose.Stand, 1.2f),
        "lantern" => Hung(x - 40, Pic("🏮", x - 40, 0, 460)),
        "star" => Pic("far star", x, 270, 330),
        _ => Pic(Share, x, Ground + 230, 680),
    };

    // Whoever finds the answer turns the page.
    static QuestionPage Asked(Backdrop place, float zoom, string line, string answer, string reply, string[] ways, Node then)
    {
        // Four are a little smaller.
        var (size, step) = ways.Length == 3 ? (1, 610) : (.76f, 464);
        // Each choice is drawn at 0 and only then sized and moved, so that sizing can't shift it
        // sideways. Sizing by .76 would lift the ground line to .76 of Ground; adding Ground * .24
        // puts it back, so small choices still stand on the ground. The spot shrinks towards the
        // ground in the same way, to about 441 by 638, and the step of 464 is 610 * .76, rounded.
        // The spots do nothing themselves, as the answer is shown by the page that follows.
        return new QuestionPage(line, answer, View(place, zoom, 0, 30, ways.Zip(SideBySide(ways.Length, step), (what, x) =>
            Spot(what, x, Ground + (20 - Ground) * size, 580 * size, 840 * size, AsOne(Look(what, 0)).Sized(size).At(x, Ground * (1 - size)), []))), reply).Then(then);
    }

    // He thinks so long that the lantern is lit above their bench.
    public Node V7()
    {
        // Pose comes before size here but after it in Seated, so the two are swapped on the way.
        static Node Zarir(float x, Pose pose = Pose.Sit, float size = 1.25f) => Seated("zarir", x, size, pose);
        // Takes no pose; a picture that needs another one places the snail with Friend instead.
        static Node Snail(float x, float size = 1.2f) => Seated("snail", x, size);
        // Leaves out the park's own furnishings and puts in one big bench, listed before the
        // friends. Inside V7 this name hides the Close that V8 calls with a place and an hour.
        static Node Close(Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(Place.Park, hour) { Without = Furnishing.All }, 1.8f, x, 60, [Near("bench", 0, -330, 2300), .. with]);
        // What Zarir has in mind.
        static Node Thought(params IEnumerable<IPiece?> of) => AsOne([Oval(470, 170, 800, 560, Color.White, "#E3EBF7"), Oval(60, 90, 80, 66, Color.White), Oval(-20, 130, 46, 38, Color.White), .. of]);
        // After the opening picture it is evening until "It's sitting next to you.", and night
        // from then on. Each night picture has a Lit and no evening one does, so change the hour
        // and the lantern together. Friends placed here with Friend rather than Seated all end in
        // Meant().
        return TalkInPictures(
            OnTheBench(Mood.Night, Lit(30, 300, 330), Zarir(-300), Snail(330), Pic(Cloud, 700, 300, 420)),
            ("zarir proud", "I know every riddle! Ask me.", OnTheBench(Mood.Evening, Zarir(-300), Snail(330))),
            ("snail", "It's small and slow, and it has a house.", Close(Mood.Evening, 200, Friend("snail", 0, size: 2.4f, y: -270).Meant())),
            ("zarir", "A … bus!", Close(Mood.Evening, -300, Friend("zarir", -480, Pose.Think, 1.7f, -560).Meant(), Thought(Pic("🚌", 470, 170, 480)))),
            ("snail", "No. It has two horns.", Close(Mood.Evening, 0, Friend("snail", 60, size: 3.1f, y: -560).Meant())),
            ("zarir happy", "A cow on a bus!", Close(Mood.Evening, 300, Friend("zarir", -480, Pose.Cheer, 1.7f, -560).Meant(), Thought(Pic("🚌", 470, 90, 400), Pic("🐄", 470, 300, 270)))),
            ("snail sad", "It's sitting next to you.", OnTheBench(Mood.Night, Lit(-640, 250, 330), Zarir(-190), Snail(240, 1.4f).Feels(Feeling.Sad))),
            ("zarir surprised", "There's only a snail here.", Close(Mood.Night, 0, Lit(-800, 250, 400), Friend("zarir", -430, Pose.UseATelescope, 1.7f, -560).FacingRight().Meant(), Friend("snail", 480, size: 2.2f, y: -270).Meant())),
            ("snail happy", "Yes! Very good!", Close(Mood.Night, 200, Lit(700, 230, 400), Friend("snail", 0, Pose.Cheer, 2.4f, -270).Meant())),
            ("zarir", "Thank you. And what is the answer?", OnTheBench(Mood.Night, Lit(30, 300, 330), Friend("zarir", -300, Pose.Eat, 1.25f, -317, Mooncake).Meant(), Snail(330).Feels(Feeling.Surprised))));
    }

    /// <summary>
    /// The answer has to be spelt exactly like one of its choices. "share" has no case in Look and
    /// is drawn by the last one, so a misspelt choice would show the sharing picture too.
    /// </summary>
    public Node V8()
    {
        // The last argument shows what the reply says, so the two must be changed together. Things
        // that belong together share numbers: the autumn leaf stops at -60, 60, the middle of the
        // cloud, and the tears start 115 either side of the crying cloud's middle and fall
        // straight down. Mouse and the pomelo skin are one group, so that the boat and its sailor
        // bob as one. The two questions with three choices are those whose choices are scenes with
        // friends.
        var quiz = AskOnPages(Place.Garden, "owl",
            Asked(new(Place.Park, Mood.Evening), 1.35f, "When is the Moon Festival? Leaves fall, and the nights are cool.", "autumn", "A … a … Cloud has a leaf on its nose!", ["autumn", "spring", "summer", "snowman"],
                View(Place.Park, Mood.Evening, 1.5f, 0, 60, Pic(Cloud, -60, 60, 860), Pic("🍁", -60, 400, 260).Moves(-60, 60, .1f, .8f).Turns(200, .1f, .8f), Pic("🍂", 600, 330, 230).Moves(660, -270, .2f, 1.4f), Pic("🍁", -700, 330, 200).Moves(-640, -280, .4f, 1.4f))),
            Asked(new(Place.Hills, Mood.Night), 1.35f, "It's soft and white, and the wind carries it.", "cloud", "Chomp! That's my mooncake!", ["sheep", "cloud", "snowman", "full moon"],
                Close(Place.Mountains, Mood.Night, Friend("owl", -560, Pose.Shrug, 1.25f), Pic(Cloud, 250, 60, 960).Bobs(0, 60, .2f), Pic(Half, 250, -110, 330))),
            Asked(new(Place.Market, Mood.Night), 1.2f, "It's a big fruit, and its skin is a good hat.", "pomelo", "Or a good boat, says Mouse.", ["mooncake", "full moon", "pomelo", "lantern"],
                Afloat(Mood.Night, 560, FullMoon(560, 250, 300), AsOne(Friend("mouse", 0, Pose.Cheer, 1.6f, -210), Pic(Skin, 0, -170, 760).Floating().Turned(180)).Bobs(0, 30, .3f).Bobs(0, 30, 1.2f))),
            Asked(new(Place.Playground, Mood.Evening), 1.35f, "Nobody is missing tonight. We are all …", "together", "Together! Even Cloud wants a hug.", ["alone with a riddle", "together", "alone with a cake"],
                Close(Place.Playground, Mood.Evening, Pic(Cloud, 0, 330, 1050).Moves(0, 270, .1f, .6f), Together("mei", Pose.Hug, "jun", 0, .85f), Friend("fox", -560, Pose.Hug, 1), Friend("pip", 560, Pose.Cheer, 1))),
            Asked(new(Place.Garden, Mood.Evening), 1.5f, "\"It has teeth, but it can't bite.\" \"A comb!\" What do we call that?", "riddle", "Zarir is asking the comb. It says nothing.", ["riddle", "autumn", "cloud", "pomelo"],
                View(Place.Bathroom, 1.6f, 0, 60, Friend("zarir", -400, Pose.Ask, 1.35f), Pic("🪮", 380, 30, 700).Floating())),
            Asked(new(Place.Park, Mood.Night), 1.35f, "Break it in two: one half for you.", "share", "And for Cloud? Oh dear, it's crying.", ["a whole pomelo", "share", "a whole mooncake"],
                Close(Place.Garden, Mood.Night, Friend("mei", -600, Pose.Eat, 1.2f, holds: Half), Friend("jun", 600, Pose.Eat, 1.15f, holds: Half), Pic(Crying, 0, 190, 780), Pic("💧", -115, 20, 130).Moves(-115, -300, .2f, 1.2f), Pic("💧", 115, 20, 130).Moves(115, -300, .6f, 1.2f))),
            Asked(new(Place.Hills, Mood.Evening), 1.2f, "Paper outside, a small light inside.", "lantern", "Cloud has eaten the lantern. How bright it is!", ["pomelo", "together", "lantern", "full moon"],
                Close(Place.Street, Mood.Night, Warm(0, 60, 1700), Pic(Cloud, 0, 60, 960), Pic("🏮", 0, -190, 330), Friend("mouse", 720, Pose.PointUp, .95f))),
            Asked(new(Place.Market, Mood.Night), 1.35f, "It's big and round, and it follows us home at night.", "full moon", "No, Fox! You can't play football with it.", ["mooncake", "autumn", "full moon", "star"],
                Close(Place.Hills, Mood.Night, Friend("fox", 380, Pose.Kick, 1.3f), FullMoon(-120, -120, 460))),
            Asked(new(Place.Playground, Mood.Night), 1.2f, "It's tiny, because it's so far away.", "star", "Close up, it's bigger than Mouse!", ["share", "star", "cloud", "lantern"],
                Page(Place.Space, Pic("⭐", 230, 60, 860).Wobbles(6, .2f), Friend("mouse", -560, Pose.Mouth, 1.1f, -330).Feels(Feeling.Surprised))),
            Asked(new(Place.Garden, Mood.Night), 1.2f, "It's a cake with a picture on top, for one special night.", "mooncake", "Look at the picture! It's Cloud!", ["lantern", "pomelo", "mooncake", "full moon"],
                Close(Place.LivingRoom, Mood.Night, Pic(Mooncake, -200, -10, 860).Floating(), Pic(Cloud, -200, 0, 480), Friend("grandma", 580, Pose.Clap, 1.15f))));
        // The seven points lie beside and between the three friends, for example -310 between the
        // owl and the fox and 140 between the fox and Mei, so a friend who is moved may end up
        // under one. Ends is called on what WithCounter returns, not on the quiz.
        return WithCounter(quiz, Night(Place.Garden,
            FullMoon(660, 130, 260), Pic(Cloud, -30, 280, 820),
            Friend("owl", -560, Pose.Laugh, .95f), Friend("fox", -60, Pose.Cheer, .6f), Friend("mei", 330, Pose.Cheer, .7f),
            AsOne(Falling((-840, 60), (-800, -290), (-310, -240), (140, -270), (560, -110), (620, -310), (860, -230)))))
            .Ends("fox", "Cloud, are you full? It's raining mooncake!");
    }
}
