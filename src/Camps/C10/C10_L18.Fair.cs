using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// At each stall something flies, falls or is eaten.
public sealed partial class C10_L18
{
    public Node V3()
    {
        Node rabbit = Friend("rabbit", -720, Pose.Beg, 1.1f), climbs = AsOne(Rails(Peak, -300), Drives(Peak, -160, 60, 5)), bear = Friend("bear", -540, Pose.Hold, 1.2f), sweet = Pic(Floss, -495, 45, 430).Floating(), jun = Friend("jun", -560, Pose.Hold, 1.15f, holds: "🎱"), mei = Friend("mei", -560, Pose.Throw, 1.15f),
            snail = Friend("snail", -560, size: 1.2f), teddy = Pic(Prize, 120, -80, 620), written = Text("12", 190, 170, -40, 300, color: Color.White, weight: 800);
        QuestionPage[] asked =
        [
            Reads("It goes up slowly, and comes down fast. What is it?", "roller coaster", ["roller coaster", "bowling", "prize"],
                Page(Place.Hills, climbs, rabbit),
                new Instead { of = rabbit }, new Instead { of = climbs }, Rails(Swoop), Drives(Swoop, -560, -130, 1.2f, Rider("rabbit", Pose.Head))) with { Reply = "Aaah! Hold on to your ears!" },
            Reads("It's pink, and Bear's nose is in it.", "candy floss", ["target", "candy floss", "points"],
                Page(Place.Park, bear, sweet),
                new Instead { of = sweet }, Pic(Floss, -540, 60, 800).Floating().Comes(.1f)) with { Reply = "He's in there somewhere." },
            Reads("I've got a heavy ball. What am I going to play?", "bowling", ["funfair", "candy floss", "bowling"],
                Page(Place.Room, Alley([160], 1.3f), Pins(160, -82, .97f), jun).Bare(),
                new Instead { of = jun }, Friend("jun", -560, Pose.Kneel, 1.15f), Pic("🎱", -330, -270, 170).Moves(60, -270, .2f, .9f)) with { Reply = "They're shaking already." },
            Reads("What does Mei want to hit?", "target", ["target", "roller coaster", "prize"],
                Page(Place.Playground, mei, Stands(160, 20), Pic("red target", 160, 20, 600).Floating()),
                new Instead { of = mei }, Friend("mei", -560, Pose.Cheer, 1.15f), Pic("💥", 160, 20, 330).Appears(.8f), Pic("🥎", -420, 60, 150).Moves(160, 20, .2f, .6f)) with { Reply = "Right in the middle!" },
            Reads("Bear has 8, and Rabbit has 12. What does Zarir write?", "points", ["bowling", "points", "target"],
                Page(Place.Market, Friend("zarir", -600, Pose.Write, 1.15f), Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30),
                    Pic("🐻", -110, 160, 190), Text("8", 190, 170, 160, 300, color: Color.White, weight: 800), Pic("🐰", -110, -40, 190), written),
                new Instead { of = written }, Text("14", 190, 170, -40, 300, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "And two more for her ears!" },
            Reads("Who will win the big teddy? What is it?", "prize", ["points", "funfair", "prize"],
                Page(Place.Circus, snail, teddy),
                new Instead { of = snail }, new Instead { of = teddy }, Friend("snail", -60, size: 1.7f), OnShell(-60, 1.7f).Comes(.2f)) with { Reply = "Snail needs a bigger house." },
        ];
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.", Page(Place.Market, Booth(-610, Color.Red, "red target"), Booth(0, Color.Blue, "🦆"), Booth(610, Color.Purple, Floss))),
            ("At the first one, you throw at a target.", Page(Place.Market, Friend("mei", -460, Pose.Throw, 1.2f, holds: "empty hands").FacingRight(), Stands(360, 20), Pic("red target", 360, 20, 620).Floating(), Pic("🥎", -300, 60, 150).Moves(360, 20, .6f, .7f))),
            ("At the second one, you fish for ducks.", Page(Place.Market, Scenic.Oval(240, -280, 1440, 330, "#E8B98A", "#C98E5C"), Scenic.Oval(240, -270, 1360, 280, "#9BDDF8", "#57BFF5"),
                Pic("🦆", 330, -170, 290).Floating(), Pic("🦆", 680, -170, 290).Floating(), Friend("pip", -520, Pose.Fish, 1.45f, holds: "🦆").FacingRight(), Pic("🦆", -86, -130, 290).Floating())),
            ("At the last one, Bear eats.", Page(Place.Market, Booth(340, Color.Purple, Floss), Friend("bear", -260, Pose.Eat, 1.3f, holds: Floss))),
        ];
        var quiz = new C10_L18_V31 { sprite = [.. asked.Select(a => a.Page)] };
        var after = Later("quiz", By(quiz, () => AskOnPages(Place.Market, "jun", asked)));
        var part = new C10_L18_V3
        {
            quiz = after,
            data = [.. told.Select(t => new Data { obj = Later(t.Page), txt = [t.Line], sound = [Spoken(t.Line)] })],
        };
        return On(Place.Market, Scene(part, [.. part.data.Select(d => d.obj), after]));
    }

    /// <summary>A counter below a striped roof.</summary>
    static Node Booth(float x, Color colour, Sprite sells) => AsOne(
    [
        .. new[] { -235, 235 }.Select(side => Scenic.Box(x + side, 0, 34, 640, 6, "#C98E5C", "#A9704A")),
        Pic(sells, x, 35, 380).Floating(),
        Scenic.Box(x, -255, 550, 220, 20, "#E8B98A", "#C98E5C"),
        .. SideBySide(6, 98).Select((stripe, i) => Scenic.Box(x + stripe, 320, 100, 180, 40, i % 2 == 0 ? colour : Color.White, i % 2 == 0 ? colour.Darker(.1f) : "#EDEFF5")),
    ]);

    public Node V5()
    {
        // Each player has four throws, and every one is written on the board.
        QuestionPage[] throws =
        [
            Hello("pip", "Here's Pip! Her arms are short, but her heart is big."),
            Throws("pip", "She aims at the red target.", "red target", "Hit! Five points!", "blue target", "red target", "yellow target"),
            Bowls("pip", "Her ball hits three pins.", 3, "Clack, clack, clack!", 6, 10),
            Rings("pip", "The ring lands on something that quacks.", "🦆", "Now it has a necklace.", "🐸", "🐟", "🦆"),
            Into("pip", "Into the hat! It was Dad's.", "🎩", "Dad can have it back tomorrow.", "🪣", "🧺", "🎩"),
            Hello("snail", "Pip has fifteen points. Now it's Snail!"),
            Throws("snail", "Her ball hits the colour of the sea.", "blue target", "It only took an hour.", "red target", "yellow target", "blue target"),
            Bowls("snail", "Three pins are tired of waiting. They fall.", 3, "The ball comes later.", 6, 10),
            Rings("snail", "It has fins and no legs.", "🐟", "Five points for Snail!", "🦆", "🐟", "🐸"),
            Into("snail", "It lands on bread and an apple.", Lunch, "Sixteen! Snail wins, and there's lunch.", "🪣", Lunch, "🥾"),
        ];
        Sprite[] thrown = ["🥎", "🎱", "⭕", "🏀"];
        const float board = 440;
        int[] worth = [.. throws.Where(t => t.Answer != "").Select(t => Worth(t.Answer))];
        var part = new C10_L18_V5
        {
            obj = [.. throws.Select(t => t.Page)],
            // What is thrown now is lit on the board, above what it was worth. The last throw brings the sum.
            BtnGroup = [.. thrown.Select((_, i) => Later(Pill("now", 50 + i * 170, board, 164, 150, "#FFE27A")))],
            StrikeGroup = [.. thrown.Select((ball, i) => Later(Pic(ball, 12 + i * 170, board, 78)))],
            ValueGroup = [.. worth.Select((points, i) => Later(AsOne(
                Text($"{points}", 90, 88 + i % 4 * 170, board, 110, color: Color.Ink, weight: 800),
                i % 4 == 3 ? Text($"= {worth[(i - 3)..(i + 1)].Sum()}", 120, 770, board, 260, color: Color.Red, weight: 800) : null)))],
        };
        var scene = By(part, () => AskOnPages(Place.Market, "zarir", throws));
        foreach (var piece in new[] { Flat("board", 415, board, 960, 170, "#F6F1E2", 40) }.Concat(part.BtnGroup).Concat(part.StrikeGroup).Concat(part.ValueGroup)) scene.Add(piece);
        return scene;

        // Snail has them before her eyes.
        static Node? PipsPoints(string who) => who == "snail"
            ? AsOne(Flat("board", -335, board, 400, 170, "#F6F1E2", 40), Pic("🐥", -430, board, 130), Text("15", 120, -265, board, 200, color: Color.Ink, weight: 800))
            : null;

        // A pin is a point. What else can be hit has its points on it.
        static int Worth(string name) => int.TryParse(name, out var pins) ? pins : name switch
        {
            "blue target" => 6,
            "red target" or "🐟" or "🎩" => 5,
            "yellow target" or "🐸" or "🥾" => 3,
            "🦆" or "🧺" or Lunch => 2,
            _ => 1,
        };

        static Node Tag(string name, float x, float y, float size = 120) => AsOne(
            Scenic.Oval(x, y, size, size, Color.White, "#E9E4DA").Edged(8, "#F2A72E"), Text($"{Worth(name)}", size * .68f, x, y, size, color: Color.Ink, weight: 800));

        // The funfair stays open until Snail has thrown.
        static Backdrop Now(string who, Place place) => new(place, who switch { "rabbit" => Mood.Evening, "snail" => Mood.Night, _ => Mood.Day });

        static QuestionPage Hello(string who, string line) => new(line, "", Page(Now(who, Place.Park),
        [
            .. Lamps(),
            PipsPoints(who),
            Pic(who switch { "pip" => "🎪", "bear" => "🎠", "rabbit" => "🎡", _ => Prize }, 480, -30, 680),
            who == "snail" ? Friend(who, -260, size: 1.8f) : Friend(who, -260, Pose.Cheer, who == "pip" ? 1.5f : 1.25f),
        ]));

        static Node Player(string who, Pose pose, Sprite? holds = null) => who == "snail"
            ? AsOne(Friend(who, -680, size: 1.6f), holds is null ? null : Pic(holds, -380, -280, 170))
            : Friend(who, -640, pose, who == "pip" ? 1.3f : 1.05f, holds: holds);

        // Rabbit hits with her ear, so she must be there.
        static Node Happy(string who, float x) => who == "rabbit" ? Friend(who, x, Pose.Jump, x < -600 ? 1.05f : .8f) : Player(who, Pose.Cheer);

        static QuestionPage Stall(string who, Place place, string line, string answer, string reply, float y, float size, Sprite flies, IReadOnlyList<string> three, Func<float, IPiece[]> lands, Func<string, Sprite>? look = null, bool stays = true)
        {
            Node Thing(string name, float x) => AsOne(Pic(look?.Invoke(name) ?? name, x, y, size).Floating(), flies.Name == "⭕" ? null : Tag(name, x, flies.Name == "🥎" ? y : y - 60));
            var things = three.Zip([-130f, 300, 730]).ToLookup(thing => thing.First == answer);
            List<Node> others = [.. things[false].Select(thing => Spot(thing.First, thing.Second, y, size, size, Thing(thing.First, thing.Second)))];
            var (_, there) = things[true].Single();
            // What a ball falls into comes near.
            var hidden = flies.Name == "🏀" ? others : [];
            var ready = Player(who, Pose.Hold, flies);
            return new(line, answer, Page(Now(who, place),
            [
                PipsPoints(who),
                // Who swims has water, and targets and vases stand on posts.
                flies.Name == "⭕" ? AsOne(Scenic.Oval(310, -300, 1330, 250, "#E8B98A", "#C98E5C"), Scenic.Oval(310, -290, 1250, 206, "#9BDDF8", "#57BFF5")) : null,
                flies.Name == "🥎" && who == "snail" ? AsOne([Scenic.Cord("#5B4A8C", 12, new(-1000, 300), new(1000, 300)), .. new[] { -130f, 300, 730 }.Select(x => Scenic.Cord("#5B4A8C", 8, new(x, 300), new(x, 220)))]) : null,
                flies.Name == "🥎" && who is ("pip" or "bear") ? AsOne(new[] { -130f, 300, 730 }.Select(x => AsOne(
                    Scenic.Plank(x, (y - size * .42f - 390) / 2, 64, y - size * .42f + 390), Scenic.Plank(x, y - size * .42f, 230, 34)))) : null,
                ready,
                .. others,
                Spot(answer, there, y, size, size, Thing(answer, there),
                    [new Instead { of = ready }, .. hidden.Select(other => new Instead { of = other }), Happy(who, answer == "yellow target" ? there : -640), stays ? Thing(answer, there) : null, .. lands(there)]),
                .. flies.Name == "⭕" ? three.Zip([-130f, 300, 730], (name, x) => AsOne(Ripple(x, -345), Tag(name, x, -315))) : [],
            ]), reply);
        }

        // Each player finds something else to throw at: rings, jars that fall over, balloons that burst, and lanterns that swing.
        static QuestionPage Throws(string who, string line, string answer, string reply, params IReadOnlyList<string> three)
        {
            var look = (string target) => (Sprite)(who switch { "bear" => Dyed("🏺", Dye(target)), "rabbit" => Dyed("🎈", Dye(target)), "snail" => Dyed("🏮", Dye(target)), _ => target });
            return Stall(who, who switch { "bear" => Place.Circus, "rabbit" => Place.Hills, _ => Place.Market }, line, answer, reply, 40, 400, "🥎", three, x =>
            [
                who == "rabbit" ? Pic("🥎", -440, 0, 110).Moves(x + 110, 260, .1f, .6f) : Pic("🥎", -440, 0, 150).Moves(x, 40, .1f, .6f),
                .. who switch
                {
                    "bear" => [Pic(look(answer), x, 40, 400).Floating().Turns(-80, .7f, .3f).Moves(x, -240, .7f, .3f)],
                    "rabbit" => [Pic("💥", x + 110, 260, 210).Appears(.7f)],
                    "snail" => [Pic(look(answer), x, 40, 400).Floating().Wobbles(20, .7f, 2), Pic("🥎", -440, 0, 170).Moves(x - 90, 40, .1f, .6f), Pic("⏰", -350, -265, 240).Comes(.5f)],
                    _ => new IPiece[] { Pic("💥", x, 40, 330).Appears(.7f).Leaves(1.4f) },
                },
            ], look, stays: who == "pip");

            static string Dye(string target) => target.Split(' ')[0] switch { "red" => "#E5484D", "blue" => "#3D8BFF", "green" => "#4FB35A", _ => "#FFC93C" };
        }

        // It hangs on a claw, or round a neck.
        static QuestionPage Rings(string who, string line, string answer, string reply, params IReadOnlyList<string> three) =>
            Stall(who, who switch { "bear" => Place.Beach, "snail" => Place.Island, _ => Place.River }, line, answer, reply, -190, 340, "⭕", three,
                x => [Pic("⭕", -440, 200, 170).Moves(x, 20, .1f, .5f).Leaves(.6f), (answer == "🦆" ? Round(x - 62, -170, 74, 26, Pic(answer, x, -190, 340).Floating()) : Round(x - 20, -200, 140, 42, Pic(answer, x, -190, 340).Floating())).Appears(.6f)], stays: false);

        static QuestionPage Into(string who, string line, string answer, string reply, params IReadOnlyList<string> three) =>
            Stall(who, who switch { "bear" => Place.Garden, "rabbit" => Place.Street, "snail" => Place.CampSite, _ => Place.Playground }, line, answer, reply, -190, 380, "🏀", three,
                _ =>
                [
                    Pic(answer == "🎩" ? OpenHat : "🧺", 260, -100, 600).Floating(),
                    Pic("🏀", -440, 0, 300).Moves(160, 300, .1f, .4f).Moves(260, answer == "🎩" ? 130 : 50, .5f, .3f),
                    Pic(answer == "🎩" ? HatFront : "🧺", 260, -100, 600).Floating(),
                    Tag(answer, 260, -240, 190),
                    .. answer == Lunch ? [Pic("🍎", 200, 100, 150).Moves(-350, -310, .7f, .4f), Pic("🍞", 300, 100, 220).Moves(-160, -290, .7f, .4f), Pic("🏆", -740, 140, 250).Floating().Comes(.8f)] : Array.Empty<Node>(),
                ], Opened, stays: false);

        // A ball can only fall into a hat that lies on its top.
        static Sprite Opened(string name) => name == "🎩" ? OpenHat : name;

        static QuestionPage Bowls(string who, string line, int count, string reply, int other, int more)
        {
            var ready = Player(who, Pose.Hold, "🎱");
            return new(line, $"{count}", Page(Place.Room,
            [
                Alley([-130, 300, 730]),
                PipsPoints(who),
                ready,
                .. new[] { other, count, more }.Zip([-130f, 300, 730], (n, x) => n == count
                    ? Spot($"{n}", x, -120, 420, 440, Rack(n, x), new Instead { of = ready }, Player(who, Pose.Kneel),
                        who == "rabbit" ? Rack(n, x).Moves(x - 60, -300, .3f, .4f) : Fallen(n, x, -190, .6f), who == "snail" ? Pic("🎱", -380, -280, 170).Moves(-330, -280, 0, 5) : Pic("🎱", -480, -380, 140).Moves(x + 60, -360, 0, .5f),
                        who switch { "bear" => Pic("💥", x, 290, 260).Appears(.5f), "snail" => Pic("💤", x + 150, 200, 200), _ => null }, Text($"{n}", 200, x, 60, 300, color: Color.Yellow, weight: 800).Comes(.2f))
                    : Spot($"{n}", x, -120, 420, 440, Rack(n, x))),
            ]).Bare(), reply);
        }

        static Node Rack(int count, float x) => Group("pins", x, -130, 0, 0, Standing(count)).Sized(.72f);
    }

    // Fox tries everything.
    public Node V6()
    {
        static Node Fox(Pose pose) => Friend("fox", -640, pose, 1.15f);
        // The rides themselves stand there.
        static Node Waits(Sprite look, float x) => look.Name switch
        {
            Floss => Booth(x, Color.Purple, look),
            "🍿" => Booth(x, Color.Red, look),
            "red target" => AsOne(Stands(x, 0), Pic(look, x, 0, 500).Floating()),
            "🥁" or "🚂" => Pic(look, x, -120, 490),
            _ => Pic(look, x, -90, 620),
        };
        static Node Ride(string name, Sprite look, float x) => Spot(name, x, -90, 540, 620, Waits(look, x));
        static Node Best(string name, Sprite look, float x, Node fox, params IEnumerable<IPiece?> with) => Spot(name, x, -90, 540, 620, Waits(look, x), [new Instead { of = fox }, .. with]);
        // At the top of the wheel, with the town below.
        static Node Gondola(string who) => AsOne(
        [
            .. SideBySide(11, 180).Select((x, i) => Pic(i % 3 == 1 ? "🏡" : "🏠", x, -250 + i % 2 * 50, 150).Floating()),
            Pic("🎡", 0, -760, 1500).Floating(),
            Friend(who, 0, Pose.Wave, .95f, -120).Floating(),
            Scenic.Box(0, -50, 520, 210, 70, "#A98BE8", "#7A5BB5"),
            Scenic.Box(0, 40, 570, 56, 28, "#FFD54A", "#F2A72E"),
            .. SideBySide(3, 150).Select(x => Pic("⭐", x, -60, 100).Floating()),
        ]);
        Node wheel = Fox(Pose.PointUp), sweet = Fox(Pose.Mouth), coaster = Fox(Pose.Cheer), bowls = Fox(Pose.Beg), ghost = Fox(Pose.Listen), drums = Fox(Pose.Clap), tent = Ride("tent", "🎪", 0), horse = Ride("wooden horse", "🎠", 0), train = Ride("train", "🚂", 0), corn = Ride("popcorn", "🍿", 640), round = Ride("target", "red target", 705), pink = Ride("candy floss", Floss, 640),
            bench = AsOne(Scenic.Box(-300, -345, 330, 110, 18, "#FFE08A", "#F2A72E"), Pic("👞", -378, -250, 190), Pic("👞", -222, -250, 190));
        return By(new C10_L18_V6(), () => AskOnPages(Place.Park, "fox",
            new("I've got one ticket left.", "", Fair(Friend("pip", -20, Pose.Hold, 1.5f, holds: "🎟️"))),
            new("And I've got one tummy left. Help us to choose!", "", Fair(Friend("fox", -60, Pose.Mouth, 1.3f).Feels(Feeling.Hungry))),
            new("I want to see the whole town from above.", "big wheel", Page(Place.Hills, wheel,
                tent, Best("big wheel", "🎡", 620, wheel, new Instead { of = tent }, Gondola("fox"))),
                "I can see my window!"),
            new("I want something sweet on a stick.", "candy floss", Page(Place.Market, sweet,
                Best("candy floss", Floss, 40, sweet, new Instead { of = corn }, Pic(Dyed(Doing("fox", Pose.Eat, Floss).Name, "#FF8FC4"), 0, 25, 920)), corn),
                "Now I'm a pink fox."),
            new("I want to hold my tummy and scream!", "roller coaster", Page(Place.Meadow, coaster,
                horse, Best("roller coaster", Coaster, 620, coaster, new Instead { of = horse }, Rails(Down), Drives(Down, -560, 120, 1.4f, Rider("fox", Pose.Cheer)))),
                "Can we do it again? Oh. No ticket."),
            new("I'd like to roll a ball in borrowed shoes.", "bowling", Page(Place.Room, Alley([]), bowls,
                Best("bowling", Bowling, 170, bowls, new Instead { of = round }, new Instead { of = bench }, Alley([420], 1.3f), Friend("fox", -540, Pose.Shrug, 1.15f), Pic("👞", -615, -248, 330), Pic("👞", -365, -248, 330), Fallen(3, 420, -170, .8f), Pic("🎱", -150, -365, 170).Moves(420, -365, .1f, .6f)), round, bench).Bare(),
                "They're much too big."),
            new("I'd like somebody to say boo.", Ghost, Page(new Backdrop(Place.Castle, Mood.Night), ghost,
                train, Best(Ghost, Ghost, 620, ghost, new Instead { of = train }, Pic(ScaredGhost, 470, -60, 620).Floating().Wobbles(4, .1f), Friend("fox", -160, Pose.Shout, 1.25f))),
                "The ghost was more scared than me."),
            new("I want to make a lot of noise.", "drums", Page(new Backdrop(Place.Theatre, Mood.Day), drums,
                Best("drums", "🥁", 40, drums, new Instead { of = pink }, Pic("💥", -160, 60, 1000).Floating().Comes(.3f), Friend("fox", -160, Pose.Drum, 1.25f)), pink),
                "Boom, says the funfair. Goodnight!")));
    }

    public Node V9()
    {
        (string, Sprite) gate = (Gate, Gate), balloon = ("balloon", "🎈"), floss = ("candy floss", Floss), target = ("target", "red target"), points = (Points, Points), bowling = ("bowling", Bowling), drum = ("drum", "🥁"),
            prize = (Prize, Prize), ticket = ("ticket", "🎟️"), coaster = ("roller coaster", Coaster), horse = ("wooden horse", "🎠"), boot = ("boot", "🥾"), lolly = ("lollipop", "🍭");
        Node missed = Friend("fox", -560, Pose.Shrug, 1.1f), astray = Pic("🥎", -230, -300, 150), asks = Friend("mei", -560, Pose.Ask, 1.15f), hidden = Text("?", 270, 190, 60, 400, color: Color.White, weight: 800),
            thrower = Friend("mei", -690, Pose.Hold, 1.25f, holds: "🥎"), player = Friend("snail", -690, size: 1.6f), writer = Friend("zarir", -690, Pose.Think, 1.2f);
        var part = new C10_L18_V9
        {
            // The day comes back in pictures.
            images = [.. new Sprite[] { Gate, Coaster, Bowling, "red target", Prize, Floss }.Select((picture, i) => Later(Panel("photo", (i % 3 - 1) * 520, 230 - i / 3 * 420, 400, 370, Color.White, new PopUp(), Pic(picture, 0, 0, 320))))],
            // Each right answer lights a lamp on this cord.
            BtGroups = [.. Enumerable.Range(0, 9).Select(_ => Later(AsOne([Scenic.Cord("#5B4A8C", 8, SideBySide(23, 50).Select(x => new Vector2(x - 70, Hangs(x) + 34))), .. SideBySide(10, 108).Select(x => Scenic.Oval(x - 70, Hangs(x), 50, 58, "#D5D2E4", "#A5A1BF"))])))],
        };
        var memory = Page(Place.Market, part.images);
        return WithCounter(WithLamps(By(part, () => AskOnPages(Place.Market, "pip",
            new("What a day! Do you remember everything?", "", memory),
            new("Take your time. I do.", "", Page(Place.Market, Friend("snail", -230, size: 2), Pic("⏰", 480, -150, 460), Pic("💤", 700, 220, 260))),
            Choose(Place.Park, Mood.Evening, "It comes once a year with lights and music.", Gate, "See you next year!", null, [balloon, gate, lolly],
                Pic("soft light", 0, 0, 1900).Floating(), Pic("🎡", 590, 50, 780), Pic("🎪", -590, -30, 640), Pic("firework #FFC93C", -270, 260, 330).Floating().Comes(.2f), Pic("firework #FF8FB8", 250, 270, 300).Floating().Comes(.5f), Friend("pip", 0, Pose.Jump, 1.35f)),
            Choose(Place.Market, Mood.Day, "Which one is pink and sweet?", "candy floss", "Wash your nose, Bear!", null, [floss, points, target],
                Friend("bear", -260, Pose.Hold, 1.2f, holds: "empty hands").Behind(Pic(Floss, 0, 0, 0), .26f, .6f), Friend("pip", 420, Pose.Laugh, 1.3f)),
            Choose(Place.Street, Mood.Day, "Which one has rings and a red middle?", "target", "Ping!", thrower, [prize, ticket, target],
                Friend("mei", -520, Pose.Cheer, 1.3f), Stands(260, 20), Pic("red target", 260, 20, 700).Floating().Wobbles(12, .7f), Pic("💥", 260, 20, 420).Floating().Appears(.7f), Pic("🥎", -400, 60, 190).Moves(260, 20, .1f, .6f)),
            Choose(Place.Park, Mood.Night, "The ball rolled, and the pins slept. What did Snail play?", "bowling", "Zzz … clack!", player, [drum, bowling, ticket],
                Heap(5, 5, 230), Friend("snail", -680, size: 1.5f), Pic("💤", 420, 240, 260).Comes(.2f)),
            Choose(Place.Mountains, Mood.Day, "It sat on Snail's shell in the end.", Prize, "Teddy likes the view.", null, [prize, ticket, drum],
                Friend("snail", -200, size: 1.65f), OnShell(-200, 1.65f), Friend("rabbit", 430, Pose.PointUp, 1.15f)),
            Choose(Place.Hills, Mood.Day, "It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still on it.", null, [horse, floss, coaster],
                AsOne(Rails(Slope), Drives(Slope, -560, 60, 1.2f, Rider("panda", Pose.Cheer))).Sized(1.2f)),
            Choose(Place.Market, Mood.Day, "Zarir writes them on the board.", Points, "Ten for Snail!", writer, [points, boot, lolly],
                Step(-440, -190, "9", "#9FB4D8"), Step(440, -230, "6", "#E0A06B"), Step(0, -110, "10", "#FFC93C"),
                Friend("mei", -440, Pose.Clap, .95f, -190).Floating(), Friend("fox", 440, Pose.Clap, .9f, -230).Floating(), Friend("snail", 0, size: 1.25f, y: -110).Floating()),
            Choose(Place.Playground, Mood.Day, "Rabbit threw three balls. Which one was a hit?", Hit, "Ouch, says the target!", null, [("ball above", "ball above"), (Hit, Hit), ("ball below", "ball below")],
                Friend("rabbit", -480, Pose.Cheer, 1.2f), Stands(260, 20), Pic(Hit, 260, 20, 700).Floating().Wobbles(14, .1f), Pic("💫", 560, 300, 230).Floating().Comes(.2f)),
            Reads("Fox missed. What does he say?", "I'll try again.", ["Goodnight.", "I'll try again.", "I'm a pin."],
                Page(Place.Meadow, missed, Stands(60, 20), Pic("red target", 60, 20, 520).Floating(), astray),
                new Instead { of = missed }, new Instead { of = astray }, Friend("fox", -560, Pose.Throw, 1.1f, holds: "empty hands"), Pic("🥎", -420, 60, 150).Moves(60, 20, .3f, .6f)) with { Reply = "And again, and again!" },
            Reads("Mei wants to know if she has won. What does she ask?", "How many points?", ["Where's my hat?", "What's the time?", "How many points?"],
                Page(Place.Circus, asks, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30), Pic("🥎", -120, 60, 230), hidden),
                new Instead { of = asks }, new Instead { of = hidden }, Friend("mei", -560, Pose.Cheer, 1.15f), Text("10", 270, 190, 60, 400, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "Ten out of ten!" }))), part,
            Evening(
                Pic("firework #FFC93C", -360, 330, 330), Friend("fox", -640, Pose.Cheer, 1.05f), Friend("snail", 0, size: 1.6f), Pic(Prize, 60, 160, 400), Friend("pip", 620, Pose.Cheer, 1.3f)))
            .Ends("snail", "Goodnight, funfair! Teddy, this is my house.");

        // Somebody asks for one of three things, or these fill the stage. Whatever was right makes a picture of its own.
        static QuestionPage Choose(Place place, Mood mood, string line, string answer, string reply, Node? who, IReadOnlyList<(string Name, Sprite Look)> things, params IReadOnlyList<IPiece> happens)
        {
            var (middle, apart, size) = who is null ? (0, 620, 580) : (262, 452, 435);
            Node Waits(Sprite look, float x) => look.Name is Hit or "ball above" or "ball below" ? AsOne(Stands(x, 0), Pic(look, x, 0, 540).Floating()) : Pic(look, x, size / 2 - 370, size);
            var there = things.Zip(SideBySide(3, apart), (thing, x) => (thing.Name, thing.Look, X: x + middle)).ToLookup(thing => thing.Name == answer);
            List<Node> others = [.. there[false].Select(t => Spot(t.Name, t.X, size / 2 - 370, size, size, Waits(t.Look, t.X)))];
            var right = there[true].Single();
            return new(line, answer, Page(new Backdrop(place, mood), [who, .. others, Spot(answer, right.X, size / 2 - 370, size, size, Waits(right.Look, right.X),
                [.. others.Append(who).Select(gone => new Instead { of = gone }), .. happens])]), reply);
        }

        static Node Step(float x, float top, string points, Color color) => AsOne(
            Scenic.Box(x, (top - 400) / 2, 430, top + 400, 24, color.Lighter(.2f), color), Text(points, 170, x, (top - 400) / 2, 400, color: Color.Ink, weight: 800));

        static float Hangs(float x) => 440 + x * x * .00018f;

        Node WithLamps(Node scene)
        {
            foreach (var cord in part.BtGroups) scene.Add(cord);
            foreach (var (i, x) in SideBySide(10, 108).Index()) scene.Add(Named($"lamp {i}", AsOne(Pic("soft light", x - 70, Hangs(x), 150).Floating(), Scenic.Oval(x - 70, Hangs(x), 62, 72, Scenic.Strong[i % 5]))).With(answer: i + 1));
            return scene;
        }
    }
}
