/*
 * Builds six scenes of one lesson, in which a question is mostly asked on a page of its own with
 * the right answer set among wrong ones. Each scene method returns a Node: local functions draw
 * the parts, a table lists the questions, and Opens adds the opening page. Answers are found by
 * name, so the name in a question must equal that of one picture on its page. Pages usually hold a
 * LeadsTo with what follows, and Instead names the node whose place is taken. A small component
 * dresses the uncle when a painted garment's mark shows.
 */
namespace Kestova.Camps;

// The cuckoo's afternoon, and its way home.
public sealed partial class C5_L25
{
    // Each of them is at home, and the cuckoo tries out what they have.
    static Node Animals()
    {
        // All its arms are up.
        var octopus = Octopus.Swims(-230, -70, 1.3f, new float[8]);
        // Elephant and shark are named here because LeadsTo has to point at the same node that
        // stands on the page; a second call to Friend would make another one.
        Node elephant = Friend("🐘", -330, Pose.Stand, 1.9f, -430), shark = Friend("🦈", -230, Pose.Stand, 2, -330);
        // The bool says whether "yes" is right, and the sentence after it is the full answer. For
        // the giraffe, Moves takes the bird from its head at 190 down to -90, along the neck.
        return TestYesNo(
                ("The camel has two humps. Is that right?", true, "Yes, it has two humps.", Page(Place.Desert,
                    Friend("🐫", -230, Pose.Stand, 1.6f, -430),
                    LeadsTo(Bird(-318, 0, .7f, Pose.Cheer)))),
                ("The elephant has a trunk. Is that right?", true, "Yes, it has a long trunk.", Page(Place.River, Mood.Evening,
                    elephant,
                    LeadsTo(new Instead { of = elephant }, Friend("🐘", -230, Pose.Wash, 1.9f, -430), Bird(330, -400, 1, Pose.Cheer), Pic("💦", 330, 60, 330).Comes(.4f)))),
                ("The octopus has six arms. Is that right?", false, "No, it has eight arms.", Page(Place.UnderSea,
                    octopus,
                    // It counts them.
                    LeadsTo(new Instead { of = octopus }, Octopus.Swims(-230, -70, 1.3f, 0, .15f, .3f, .45f, .6f, .75f, .9f, 1.05f).Looking("glad")))),
                ("The shark has feathers. Is that right?", false, "No, the duck has feathers.", Page(Place.OpenSea,
                    shark,
                    LeadsTo(new Instead { of = shark }, Friend("🦈", -500, Pose.Laugh, 1.5f, -400), Friend("🦆", 200, Pose.Cheer, 1.3f, -300).Floating(), Pic("🫧", 230, 260, 260).Comes(.3f)))),
                // Its neck is a slide.
                ("The giraffe has a long neck. Is that right?", true, "Yes, it has a very long neck.", Page(Place.Zoo, Mood.Evening,
                    Friend("🦒", -230, Pose.Stand, 1.4f, -430),
                    LeadsTo(Bird(-270, 190, .7f, Pose.Cheer).Moves(-330, -90, .3f, .6f)))))
            .Opens(("🐦 happy", "The world is big! Look who lives here. Say yes or no.", Page(Place.Jungle,
                Bird(-330, -400, 1.8f, Pose.Cheer),
                Friend("🐘", 430, Pose.Wave, 1.5f, -400))));
    }

    // The feast goes on until night, and the cuckoo looks for a nest in the guests' hair.
    static Node Wedding()
    {
        const float floor = -380, size = .95f;
        // Each emoji serves as look, as answer name and as key in Guest, so it is written once.
        // They are constants because the static local function compares with one of them.
        const string curly = "👩🏻‍🦱", man = "👨🏻", blond = "👱🏻‍♀️", white = "👩🏻‍🦳", red = "👩🏻‍🦰";
        // The uncle is drawn larger than the others, 1.15 against .95, and the white-haired guest
        // keeps her dress in each pose.
        static Node Guest(string who, float x, Pose pose) => who == white ? Friend(who, x, pose, size, floor).Dressed("#4FB3BF") : Friend(who, x, pose, who == Uncle.Name ? 1.15f : size, floor);
        (string Line, string Who, Backdrop Where, Pose Does, string[] Others, Pose Rests)[] asked =
        [
            ("She has curly black hair. Who is it?", curly, new(Place.Party), Pose.Clap, [blond, red], Pose.Sleep),
            ("He has a beard.", Uncle.Name, new(Place.Garden), Pose.Wave, [man, "grandpa"], Pose.Stand),
            ("She has red hair.", red, new(Place.Restaurant, Mood.Evening), Pose.Sing, [white, curly], Pose.Wave),
            ("She has white hair.", white, new(Place.River, Mood.Evening), Pose.Dance, [blond, curly], Pose.Hug),
            ("She has blond hair.", blond, new(Place.Street, Mood.Night), Pose.Dance, [red, white], Pose.Cheer),
        ];
        // Among gets the right guest, the question's number and the two others, and Zip gives each
        // of them one of three places. The view shifts from 160 to -160 in steps of 80 over the
        // five questions. The bird sits at 235 on the uncle, because he is taller, and at 185 on
        // the rest.
        return new TestOneTapPart2().LooksOn([.. asked.Select((a, i) => (a.Line, a.Who, View(a.Where, 1.3f, 160 - i * 80, 60,
                Among(a.Who, i, a.Others).Zip(SideBySide(3, 580), (who, x) =>
                    Playing(who, x, -40, 480, 660, Guest(who, x, Pose.Stand), Guest(who, x, a.Does), Bird(x, who == Uncle.Name ? 235 : 185, .6f, a.Rests).Meant())))))])
            .Opens(("mei happy", "This is a photo of the wedding. Who are all the others?", Page(Place.Museum,
                Framed(Page(Place.Garden, Friend("grandpa", -700, Pose.Cheer, 1.1f, -430), Pic("wedding", 0, -60, 900), Friend("grandma", 700, Pose.Cheer, 1.1f, -430)), 330, 60, 1040, 640),
                Friend("mei", -560, Pose.Explain, 1.3f, -420),
                Bird(-560, 160, .6f))));
    }

    // Whoever is hungry comes for what was brought back.
    static Node Lunch()
    {
        // The height of the ground in the beds; plants, drop areas and eaters are all placed
        // relative to it.
        const float soil = -90;
        (string Line, string Food, Sprite Picture, Func<float, Node> Grows, string Who)[] dishes =
        [
            ("Take the popcorn back to where it comes from.", "popcorn", "🍿", Corn, "bear"),
            ("And where do chips come from?", "chips", "🍟", Potatoes, "pip"),
            ("Take the ketchup back to where it comes from.", "ketchup", "ketchup", Tomatoes, "fox"),
            ("Bread comes from …", "bread", "🍞", Wheat, "panda"),
        ];
        // X(i) is used for the bed, the drop area and the eater, which keeps dish i in one column.
        // The plants are built a second time after the eater, so that they lie over him and he
        // seems to stand behind them. SideBySide counts to 4 by itself, so a new dish needs that
        // number changed too.
        return new TestDropPart().Brings(Place.Farm,
                [Landscape(Place.Meadow, 1.25f, 0, 140), .. dishes.Select((d, i) => d.Grows(X(i)))],
                230, SideBySide(4, 440).Select(x => new Vector2(x, -255)),
                [.. dishes.Select((d, i) => new Bring(d.Line, d.Food, d.Picture, (X(i), soil + 170, 440, 460),
                    // Behind the plants.
                    Friend(d.Who, X(i), Pose.Eat, .95f, soil - 20, d.Picture).Floating().Feels(Feeling.Yummy), d.Grows(X(i))))])
            .Opens(("bear hungry", "Lunch! Where does it all come from?", Page(Place.Farm,
                Friend("bear", -330, Pose.Hold, 1.4f, -430, "🍿"),
                Bird(330, -400, 1.3f, Pose.Eat),
                Pic("🍿", 640, -270, 300))));

        // Bed 0 is at -680 and bed 3 at 685, nearly even around the middle; a fifth would be
        // centred at 1140.
        static float X(int bed) => -680 + bed * 455;
        static Node Bed(float x) => Oval(x, soil, 430, 110, "#A5744A", "#7A4E30");
        // Each of the three offsets yields a stalk and then its cob, so the cob is drawn over the
        // stalk.
        static Node Corn(float x) => AsOne([Bed(x), .. new[] { -120, 0, 120 }.SelectMany(dx => new[] { Box(x + dx, soil + 75, 18, 160, 9, "#6DBB4A", "#4C9638"), Pic("🌽", x + dx, soil + 130, 190).Turned(35) })]);
        // Bush, bed, potatoes: each covers the one before, so the bush grows out of the soil and
        // the potatoes lie on it.
        static Node Potatoes(float x) => AsOne(Near("bush", x, soil + 120, 330), Bed(x), Pic("🥔", x - 120, soil + 20, 130), Pic("🥔", x, soil, 150), Pic("🥔", x + 125, soil + 20, 130));
        // The pairs are steps across and up from the bed: (-110, 110) hangs a tomato 110 to the
        // left, at -90 + 110 = 20.
        static Node Tomatoes(float x) => AsOne([Bed(x), Near("bush", x, soil + 150, 420), .. new[] { (-110, 110), (0, 190), (110, 110), (0, 70) }.Select(at => Pic("🍅", x + at.Item1, soil + at.Item2, 120))]);
        static Node Wheat(float x) => AsOne([Bed(x), .. new[] { -110, 0, 110 }.Select(dx => Pic("wheat", x + dx, soil + 120, 270))]);
    }

    // He puts on what is painted.
    static Node Clothes()
    {
        (string Name, Sprite Picture, string Colour, WornOncePainted Dresses)[] clothes =
        [
            ("tie", "tie brown", "brown", new() { Front = "tie brown" }),
            ("trousers", "👖", "blue", new() { Trousers = "#3D7BE0" }),
            ("hat", "top hat red", "red", new() { Hat = "top hat red" }),
            ("socks", "socks #5CC96B", "green", new() { Shoes = "#5CC96B" }),
        ];
        // The exercise keeps the order of this table, and the loop and the sentences below count
        // on it.
        var group = On(Place.Party, TestPaint([.. clothes.Select(c => (c.Name, c.Picture, c.Colour))]));
        // He stands there himself and waits.
        var uncle = group.AllBelow<Actor>().First();
        // The exercise's own actor is turned into the uncle, rather than a second figure being
        // added. He starts in white, so each painted garment stands out.
        uncle.Who = Uncle.Name;
        uncle.Node.Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8");
        var part = group.Get<TestColorPalette>()!;
        // Zip pairs by position, so thing i gets garment i. This matches list order and not where
        // the things hang, which changes below.
        foreach (var (thing, c) in part.itemsTrans.Zip(clothes))
        {
            // Has to happen before the mark can show, as the component reads Who without checking
            // for null.
            c.Dresses.Who = uncle;
            thing["right"].Add(c.Dresses);
        }
        part.correctDelay = 1.8f;
        // They hang in another order than he wants them.
        Vector2[] places = [.. part.itemsTrans.Select(thing => thing.Position)];
        // Thing i goes to the place with the number given: the tie to place 2, the trousers to 0,
        // the hat to 3, the socks to 1. The places were copied first, because the trousers need
        // the spot that the tie has already left. Only positions change, so sentence i still
        // belongs to thing i. Each number must occur once, or two things would hang on one spot.
        foreach (var (i, place) in new[] { 2, 0, 3, 1 }.Index()) part.itemsTrans[i].Position = places[place];
        // Singular things get "a" and the longer hint about the two steps; trousers and socks get
        // the short sentence.
        part.contentList = [.. clothes.Select(c => c.Name is "tie" or "hat" ? $"Uncle wants a {c.Colour} {c.Name}. First the colour, then the {c.Name}!" : $"Now he wants {c.Colour} {c.Name}.")];
        // The spoken clips follow the sentences one by one, so contentList must be complete first.
        part.clipList = Spoken(part.contentList);
        return group.Opens((Uncle.Name, "Oh no! My new clothes are all white!", Page(Place.Party,
            Friend(Uncle.Name, -330, Pose.Head, 1.2f, -430).Dressed(Color.White, "#E9EDF5", shoes: "#F7C8A8"),
            Pic(Dyed("🎩", "#F4F7FF"), 480, -240, 480),
            Bird(480, -60, .9f, Pose.Wave))));
    }

    // Fox drives where the sign points, and the cuckoo has the best seat.
    static Node Drive()
    {
        // Path data in which y grows downwards, so 560 is the near edge. Each road is 840 wide
        // there, from -420 to 420, to fit under the car. The right bend is the left one with every
        // x negated, so change them together.
        const string road = "#98A1B5", ahead = "M -420 560 L -66 -130 L 66 -130 L 420 560 Z",
            toTheLeft = "M -420 560 C -380 330 -600 200 -1000 190 L -1000 -20 C -300 -20 330 120 420 560 Z", toTheRight = "M 420 560 C 380 330 600 200 1000 190 L 1000 -20 C 300 -20 -330 120 -420 560 Z";
        // Drawn from back to front: wheels, then fox and bird, then the body that hides their
        // lower halves, then the lamps. Positions inside are relative to the group at 0, -225.
        // Each call makes a new car, since both the crossing and the place it leads to need one.
        static Node Car() => Group("toy car", 0, -225, 0, 0,
            Box(-150, -90, 84, 130, 34, Color.Ink), Box(150, -90, 84, 130, 34, Color.Ink),
            C5_L19.FoxsBack(-88, 122), Bird(110, 30, .62f, Pose.Cheer),
            Box(0, -10, 400, 190, 70, "#F2555A", "#C9363C"), Oval(-146, -24, 56, 56, "#FF3B30", "#B3121D").Edged(8, Color.White), Oval(146, -24, 56, 56, "#FF3B30", "#B3121D").Edged(8, Color.White));
        // Roads come last so that they lie on the lawn, and the lawn takes a darker tint at night.
        static IPiece?[] Land(Backdrop where, params IEnumerable<string> roads) =>
        [
            Landscape(where, 1.25f, 0, 190), Grounds.Stretched("lawn", 0, -220, 1980, 700, where.Mood == Mood.Night ? "#5F6F96" : "#E8C4A8"), .. roads.Select(way => Cut(way, 4, road)),
        ];
        // The road ahead plus one bar from edge to edge make the crossing. Whatever is passed in
        // "with" comes after the land and therefore lies over it.
        static Node Crossing(Backdrop where, params IEnumerable<IPiece?> with) => new Node("page") { With = { Land(where, ahead, "M -1000 230 L -1000 30 L 1000 30 L 1000 230 Z"), with } }.Fill();
        // Who is met there stands before the car, on the road that was taken.
        static Node Meets(Backdrop where, string way, float leans, params IEnumerable<IPiece?> there) => AsOne([.. Land(where, way), .. there, Car().Turned(leans)]);
        // Each sign stands beside its own road.
        static Node Sign(string name, Sprite arrow, float x, float y, float size) => Playing(name, x, y, size, size, AsOne(Plank(x, y - size * .7f, size * .1f, size), Pic(arrow, x, y, size)), Pic(arrow, x, y, size));
        // Each crossing has the same four signs, and "way" must be one of their names: left,
        // ahead, right or round. Whoever is "there" comes before the signs and the car, so those
        // are drawn in front; null leaves the road empty.
        static (string, string, Node) Way(string line, string way, Backdrop where, IPiece? there, Node comes) => (line, way, Crossing(where, there,
            Sign("left", "⬅️", -640, 60, 290), Sign("ahead", "⬆️", 180, 240, 230), Sign("right", "➡️", 640, 60, 290), Sign("round", "↩️", 480, -250, 250), Car(), LeadsTo(comes)));
        // The car leans by 6 on the left bend, -6 on the right one and 0 straight ahead. The third
        // drive ends at the farm by night, and the fourth question starts there, which is why the
        // cow is met again. Duck and ducklings start 80 to the left of their x and walk to it, the
        // first from -825 to -745.
        return new TestOneTapPart2().LooksOn(
                Way("Turn left.", "left", new(Place.Street, Mood.Evening), null, Meets(new(Place.River, Mood.Evening), toTheLeft, 6,
                    AsOne(new[] { -745f, -525, -425, -325 }.Select((x, i) => Friend(i == 0 ? "🦆" : "🐥", x - 80, Pose.Walk, i == 0 ? .9f : .58f, 10).Moves(x, 10, .1f, 2))))),
                Way("Go straight ahead.", "ahead", new(Place.Hills, Mood.Evening), null, Meets(new(Place.Castle, Mood.Evening), ahead, 0,
                    Friend("🤴🏻", -480, Pose.Wave, .9f, -260), Friend("👸🏻", 480, Pose.Wave, .9f, -260))),
                Way("Turn right.", "right", new(Place.Park, Mood.Evening), null, Meets(new(Place.Farm, Mood.Night), toTheRight, -6,
                    Friend("🐄", 560, Pose.Stand, 1, -170).Feels(Feeling.Surprised))),
                Way("Oh no, a cow! Turn round.", "round", new(Place.Farm, Mood.Night), Friend("🐄", -60, Pose.Sit, 1, -90).Feels(Feeling.Laughs), View(Place.Garden, Mood.Night, 1.4f, 0, 60,
                    Pic("🏠", 200, 60, 860), Friend("grandpa", -480, Pose.Cheer, 1.2f, -390), Bird(690, -400, .9f, Pose.Cheer))))
            .Opens(("fox happy", "It's late, Cuckoo! Let's drive home. Tap the signs for me.", View(Place.Street, Mood.Evening, 1.3f, 100, 60,
                Friend("fox", -60, Pose.Drive, 1.2f, -380),
                Bird(560, -380, 1.2f, Pose.Cheer))));
    }

    // Three pictures hang below each sentence, and only one tells it.
    static Node Read()
    {
        // Makes the picture from the sentence itself, so text and picture cannot drift apart. It
        // needs six words in the pattern "The mouse has a small cake."; with fewer, the lookup of
        // words[5] throws.
        static Node Told(string sentence)
        {
            // "The mouse has a small cake."
            var words = sentence.TrimEnd('.').Split(' ');
            // Counted from 0, the example gives "mouse", "small" and "cake". The full stop is cut
            // off first, or "cake." would match no thing by name.
            var (who, how, what) = (words[1], words[4], words[5]);
            // Whatever is neither car nor balloon is drawn as a cake, so a new thing needs its own
            // case here and in the switch below. Size also sets the height: size / 2 - 450 puts a
            // cake of 250 at -325 and one of 640 at -130, both standing on -450.
            var (where, look, size) = what switch { "car" => (Place.Street, how == "blue" ? "🚙" : "🚗", 620f), "balloon" => (Place.Park, "🎈", 640), _ => (Place.Kitchen, "🎂", how == "big" ? 640 : 250) };
            var there = AsOne(Friend(who, -330, Pose.Point, who == "mouse" ? 1.5f : 1.25f, -450).FacingRight(), Pic(look, 280, what == "balloon" ? 30 : size / 2 - 450, size));
            // The car is driven, the balloon flies off, and the cake is eaten.
            Node[] then = what switch
            {
                "car" => [Friend(who, 0, Pose.Drive, 1.3f, -450), Bird(400, -450, .8f, Pose.Cheer)],
                "balloon" => [Friend(who, -220, Pose.PointUp, 1.1f, -400), Pic(look, 100, 300, 400), Bird(380, -230, .9f, Pose.Fly)],
                _ when how == "big" => [Pic(look, 0, -130, size), Friend(who, -60, Pose.Cheer, .9f, 60), Bird(430, -450, .9f, Pose.Eat)],
                _ => [Pic("🍽️", 250, -400, 420), Friend(who, -120, Pose.Eat, 1.7f, -450, look).Feels(Feeling.Yummy), Bird(330, -390, 1, Pose.Eat)],
            };
            // Instead is given the very node that is on the page, so the first picture gives way
            // to the ones in "then".
            return View(where, 1.3f, 0, 60, there, LeadsTo([new Instead { of = there }, .. then]));
        }
        (string Sentence, string One, string Other)[] asked =
        [
            ("The fox has a red car.", "The fox has a red balloon.", "The bear has a red car."),
            ("The bear has a red balloon.", "The bear has a red car.", "The fox has a red balloon."),
            ("The mouse has a big cake.", "The mouse has a small cake.", "The bear has a big cake."),
            ("The bear has a red car.", "The bear has a blue car.", "The fox has a red car."),
            ("The mouse has a small cake.", "The fox has a small cake.", "The mouse has a big cake."),
        ];
        // Each wrong sentence differs from the right one in a single word, such as "car" for
        // "balloon" or "blue" for "red", so the whole sentence has to be read. Keep that when
        // adding questions. The right sentence is at once the text on the paper and the name of
        // its picture. From the fourth question on, i > 2 turns evening into night.
        return new TestOneTapPart().LooksOn([.. asked.Select((a, i) => ("Read the sentence, and tap its picture.", a.Sentence, View(new(Place.Library, i > 2 ? Mood.Night : Mood.Evening), 1.2f, 0, 40,
            [
                Panel("paper", 0, 330, 1240, 130, "#FFFBF0", Text(a.Sentence, 92, 0, 0, 1200, 118, "#35507F", weight: 800), new Springy()),
                .. Among(a.Sentence, i, a.One, a.Other).Zip(SideBySide(3, 632), (sentence, x) => Pictured(sentence, Told(sentence), x, -55, 590, 560)),
            ])))])
            .Opens(("grandpa happy", "Cuckoo, you are home! Come, let's read a book.", View(Place.LivingRoom, Mood.Evening, 1.2f, 0, 40,
                CuckooClock(600, 8, Bird(600, 126, .5f, Pose.Wave)),
                Friend("grandpa", -560, Pose.Read, 1.2f, -390),
                Friend("pip", 0, Pose.Cheer, 1.2f, -390))));
    }
}

/// <summary>Lies on the mark of something that is painted: when that shows, somebody wears it.</summary>
public sealed class WornOncePainted : Component
{
    /// <summary>
    /// Set by Clothes once the actor is known; the table creates these components without it.
    /// </summary>
    public Actor? Who;
    /// <summary>
    /// Left null, a piece of clothing stays as the actor has it.
    /// </summary>
    public Color? Trousers, Shoes;
    public Sprite? Front, Hat;

    /// <summary>
    /// Takes over only what was set, so earlier garments stay on: the socks change Shoes, while
    /// trousers, tie and hat keep their values.
    /// </summary>
    protected override void OnShown()
    {
        (Who!.Trousers, Who.Shoes) = (Trousers ?? Who.Trousers, Shoes ?? Who.Shoes);
        (Who.Front, Who.Wears) = (Front ?? Who.Front, Hat ?? Who.Wears);
    }
}
