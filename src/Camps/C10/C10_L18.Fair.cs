using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// At each stall something flies, falls or is eaten.
public sealed partial class C10_L18
{
    public Node V3()
    {
        Node rabbit = Friend("rabbit", -720, Pose.Beg, 1.15f), climbs = AsOne(Rails(Peak, -300), Drives(Peak, -240, -190, 5)), bearded = Friend("fox", -300, Pose.Stand, 1.3f).Behind(Pic(Floss, 0, 0, 0), .43f, .7f), jun = Friend("jun", -600, Pose.Hold, 1.35f, holds: "🎱"), mei = Friend("mei", -700, Pose.Hold, 1.2f, holds: "🥎"),
            dry = AsOne(Friend("bear", 230, Pose.Listen, .92f), Scenic.Cord("#F7E3B5", 12, new(-250, 190), new(-250, 425), new(230, 425), new(230, 370)), Pic("🪣", 230, 305, 200).Floating(), Scenic.Oval(230, 372, 130, 34, "#9BDDF8", "#57BFF5")),
            snail = Friend("snail", -600, size: 1.5f), teddy = Pic(Prize, 20, 0, 780), written = Text("12", 190, 170, -40, 300, color: Color.White, weight: 800);
        QuestionPage[] asked =
        [
            Reads("It goes up slowly, and comes down fast. What is it?", "roller coaster", ["roller coaster", "bowling", "prize"],
                View(Place.Hills, 1.3f, Mood.Day, climbs, rabbit),
                new Instead { of = rabbit }, new Instead { of = climbs }, Rails(Swoop), Drives(Swoop, -560, -200, 1.2f, Rider("rabbit", Pose.Ears).Feels(Feeling.Shouts)).Sized(1.2f)) with { Reply = "Aaah! Hold on to your ears!" },
            Reads("It's pink and sweet, and now it's Fox's beard.", "candy floss", ["target", "candy floss", "points"],
                AtTheTent(Mood.Day, bearded),
                new Instead { of = bearded }, Friend("fox", -300, Pose.Laugh, 1.3f, wears: Dyed("nightcap", TrueRed)).Behind(Pic(Floss, 0, 0, 0), .43f, .7f), Pic("🎁", 170, -220, 300), Pic("🎁", 385, -275, 190)) with { Reply = "Ho, ho, ho! Who wants a present?" },
            Reads("I've got a heavy ball. What am I going to play?", "bowling", ["funfair", "candy floss", "bowling"],
                Page(Place.Room, Alley([160], 1.3f), Pins(160, -82, .97f), jun).Bare(),
                new Instead { of = jun }, Alley([180], 1.5f), Friend("jun", -640, Pose.Push, 1.35f).AtIt().FacingRight().Feels(Feeling.Happy), Pic("🎱", -330, -330, 210).Moves(-250, -330, .2f, 2).Turns(-90, .2f, 2),
                Group("pins", 180, -100, 0, 0, Standing(10, Scared)).Sized(1.12f).Wobbles(4, .1f)) with { Reply = "They're shaking already." },
            Reads("What does Mei want to hit?", "target", ["target", "roller coaster", "prize"],
                View(Place.Meadow, 1.3f, Mood.Day, Scenic.Plank(20, 20, 40, 800), Scenic.Plank(0, 425, 560, 36), mei, Stands(-250, 0), Pic(Target, -250, 0, 430).Floating(), dry),
                new Instead { of = mei }, new Instead { of = dry }, Friend("mei", -700, Pose.Cheer, 1.2f), Pic("🥎", -250, 0, 150).Floating(), Pic("💥", -250, 0, 330).Floating().Leaves(.5f),
                Friend("bear", 230, Pose.Shrug, .92f).Feels(Feeling.Surprised), Pic("💧", 90, 20, 80).Floating(), Pic("💧", 375, 50, 80).Floating(), Pic("💧", 95, -120, 70).Floating(), Pic("💧", 385, -100, 70).Floating(), Pic("🪣", 230, 220, 250).Floating().Turned(180)) with { Reply = "Right in the middle! Sorry, Bear." },
            Reads("Rabbit has 12. Twelve what?", "points", ["bowling", "points", "funfair"],
                Page(Place.Market, Friend("zarir", -600, Pose.Write, 1.15f), Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30),
                    Pic("🐻", -110, 160, 190), Text("8", 190, 170, 160, 300, color: Color.White, weight: 800), Pic("🐰", -110, -40, 190), written),
                new Instead { of = written }, Text("14", 190, 170, -40, 300, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "And two more for her ears!" },
            Reads("The winner gets this teddy. It's the …", "prize", ["points", "funfair", "prize"],
                Page(Place.Circus, snail, teddy),
                new Instead { of = snail }, new Instead { of = teddy }, Pic(Prize, -160, -70, 700), Friend("snail", -160, size: .85f, y: 180).Floating()) with { Reply = "Snail won it. Now Teddy has a hat!" },
        ];
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.", Page(Place.Market, Booth(-620, Color.Red, Target, .98f, Seller("mei")), Booth(0, Color.Blue, "🦆", .98f, Seller("zarir")), Booth(620, Color.Purple, Floss, .98f, Seller("pip")))),
            ("At the first one, you throw at a target.", Page(Place.Market, Booth(300, Color.Red, Target, 1.25f), Friend("mei", -520, Pose.Throw, 1.4f, holds: "empty hands").FacingRight(), Pic("🥎", -160, 220, 150).Floating().Moves(60, 240, .5f, 1.5f))),
            ("At the second one, you fish for ducks.", View(Place.Market, 1.3f, Mood.Day,
                Scenic.Oval(290, -275, 1400, 320, "#E8B98A", "#C98E5C"), Scenic.Oval(290, -265, 1320, 270, "#9BDDF8", "#57BFF5"),
                Pic("🦆", 360, -120, 330).Floating(), Pic("🦆", 700, -120, 330).Floating(), Ripple(360, -262), Ripple(700, -262), Friend("pip", -530, Pose.Fish, 1.45f, holds: "🦆").FacingRight(),
                Pic("🦆", -86, -70, 290).Floating(), Scenic.Stroke("M -26 0 A 26 26 0 1 1 26 0 A 26 26 0 1 1 -26 0", 14, "#FFC93C").At(-100, 72))),
            ("At the last one, Bear eats.", AtTheCounter(Mood.Day, Color.Purple, [Friend("bear", -330, Pose.Eat, 1.9f, -830, Floss).Floating()], Pic(Floss, 640, -10, 560).Floating(), AsOne(SideBySide(4, 90).Select((x, i) => Pic(BareStick, 270 + x, -180, 250).Floating().Turned(i * 14 - 20))))),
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

    /// <summary>A counter below a striped roof. It stands on the ground, and further away where it is small.</summary>
    static Node Booth(float x, Color colour, Sprite? sells, float size = 1, Node? seller = null) => AsOne(
    [
        .. new[] { -245, 245 }.Select(side => Scenic.Box(side, 45, 36, 640, 6, "#C98E5C", "#A9704A")),
        seller,
        Scenic.Oval(0, -165, 600, 44, "#3A274055"),
        Scenic.Box(0, -60, 570, 220, 24, "#E8B98A", "#B97B4E"), Scenic.Box(0, 50, 610, 46, 20, "#F7D3A0", "#D9A56B"),
        sells is null ? null : Pic(sells, seller is null ? 0 : 140, seller is null ? 205 : 170, seller is null ? 320 : 230).Floating(),
        .. Scenic.Awning(0, 430, 640, 6, colour),
    ]).Sized(size).At(x, -370 + 165 * size + Math.Max(0, 1 - size) * 300);

    static Node Seller(string who) => Friend(who, -105, Pose.Stand, .64f, -65).Floating();

    public Node V5()
    {
        const float board = 440;
        float[] places = [-130, 300, 730];
        // Each player has four throws, and every one is written on the board.
        QuestionPage[] throws =
        [
            Hello("pip", "Here's Pip! Her arms are short, but her heart is big."),
            Stall(Place.Market, "She aims at the red target.", "red target", "Hit! Five points!", "🥎", 80, 400, Pose.Cheer, [("blue target", 6), ("red target", 5), ("yellow target", 3)],
                AsOne(places.Select(x => AsOne(Scenic.Plank(x, -220, 64, 340), Scenic.Plank(x, -372, 230, 34)))), null,
                x => [Pic("red target", x, 80, 400).Floating().Wobbles(9, .7f), Pic("💥", x, 80, 330).Floating().Appears(.7f), Pic("🥎", -440, 0, 150).Floating().Moves(x, 80, .1f, .6f).Moves(x - 215, -310, .8f, .5f)]),
            Bowls("She rolls at the lane with three pins.", "Clack, clack, clack!"),
            Stall(Place.River, "The ring lands on something that quacks.", "🦆", "Now it has a necklace.", "⭕", -110, 300, Pose.Laugh, [("🦭", 3), ("🐟", 5), ("🦆", 2)],
                AsOne(Scenic.Oval(300, -215, 1290, 280, "#E8B98A", "#C98E5C"), Scenic.Oval(300, -205, 1210, 236, "#9BDDF8", "#57BFF5")), AsOne(places.Select(x => Ripple(x, -230))),
                x => [Pic("⭕", -440, 200, 170).Moves(x, 80, .1f, .5f).Leaves(.6f), Round(x - 55, -95, 70, 24, Pic("🦆", x, -110, 300).Floating()).Appears(.6f)]),
            Stall(Place.Playground, "It falls into something for your head.", "🎩", "Hey, says the rabbit in the hat!", "🏀", -170, 380, Pose.Cheer, [("📦", 1), ("🧺", 2), ("🎩", 5)], null, null,
                _ => [Pic(OpenHat, 260, -150, 540).Floating(), Pic("🐰", 260, 115, 260).Floating().Comes(.5f), Pic("🏀", -440, 0, 130).Floating().Moves(260, 285, .1f, .4f), Pic(HatFront, 260, -150, 540).Floating()]),
            Hello("snail", "Pip has fifteen points. Now it's Snail!"),
            Burrows("Her ball rolls down to somebody with long ears.", "Bonk! It only took an hour."),
            RunAway("Three pins see her ball, and run away.", "Three points for running!"),
            Hats("Her ring lands on somebody who cooks.", "Now his hat has a belt."),
            Mouths("Her last ball flies into the biggest mouth.", "Yum! Sixteen points. Snail wins!"),
        ];
        Sprite[] thrown = ["🥎", "🎱", "⭕", "🏀"];
        int[] worth = [5, 3, 2, 5, 6, 3, 5, 2];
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
        static Node PipsPoints() => AsOne(Flat("board", -335, board, 400, 170, "#F6F1E2", 40), Pic("🐥", -430, board, 130), Text("15", 120, -265, board, 200, color: Color.Ink, weight: 800));

        static Node Tag(int points, float x, float y) => AsOne(Scenic.Oval(x, y, 104, 104, Color.White, "#E9E4DA").Edged(8, "#F2A72E"), Text($"{points}", 70, x, y, 100, color: Color.Ink, weight: 800));

        static QuestionPage Hello(string who, string line) => new(line, "", who == "pip"
            ? UnderTheWheel(Mood.Day, Friend(who, -60, Pose.Stand, 1.4f), Pic("❤️", -60, -125, 170).Floating())
            : AtTheTent(Mood.Evening, PipsPoints(), Pic(Prize, 480, -30, 680), Friend(who, -280, size: 1.9f)));

        // Three things to throw at stand behind or before something, and have their points on them.
        QuestionPage Stall(Place place, string line, string answer, string reply, Sprite flies, float y, float size, Pose then, (string Name, int Points)[] three, Node? behind, Node? before, Func<float, IPiece[]> lands)
        {
            var ready = Friend("pip", -640, Pose.Hold, 1.3f, holds: flies);
            var things = three.Zip(places, (thing, x) => (thing.Name, X: x, Look: Pic(thing.Name == "🎩" ? OpenHat : thing.Name, x, thing.Name == "🐟" ? y - 20 : y, thing.Name == "🦭" ? size * 1.25f : size).Floating())).ToLookup(thing => thing.Name == answer);
            Node[] others = [.. things[false].Select(thing => Spot(thing.Name, thing.X, y, size, size, thing.Look))];
            var tags = AsOne(three.Zip(places, (thing, x) => Tag(thing.Points, x, flies.Name == "🏀" ? -250 : -320)));
            var right = things[true].Single();
            // What a ball falls into comes near.
            var gone = flies.Name == "🏀" ? others.Append(tags) : [];
            return new(line, answer, Page(place, [behind, ready, .. others,
                Spot(answer, right.X, y, size, size, right.Look, [new Instead { of = ready }, .. gone.Select(other => new Instead { of = other }), Friend("pip", -640, then, 1.3f), .. lands(right.X)]), before, tags]), reply);
        }

        QuestionPage Bowls(string line, string reply)
        {
            var ready = Friend("pip", -640, Pose.Hold, 1.3f, holds: "🎱");
            Node Rack(int count, float x) => Group("pins", x, -130, 0, 0, Standing(count)).Sized(.72f);
            return new(line, "3", Page(Place.Room, [Alley(places), ready, .. new[] { 6, 3, 10 }.Zip(places, (count, x) => count == 3
                ? Spot("3", x, -120, 420, 440, Rack(3, x), new Instead { of = ready }, Friend("pip", -730, Pose.Push, 1.2f).AtIt().FacingRight().Feels(Feeling.Happy), Pic("🎱", -400, -380, 140).Moves(x, -10, 0, .5f), Fallen(3, x - 10, -345, .85f, most: 1), Text("3", 180, x, 110, 300, color: Color.Yellow, weight: 800).Comes(.2f))
                : Spot($"{count}", x, -120, 420, 440, Rack(count, x)))]).Bare(), reply);
        }

        // Snail's games have other rules. Each is right in a way of its own.
        QuestionPage Snails(Place place, string line, string answer, string reply, Node ready, (string Name, int Points)[] three, Func<string, float, Node> look, Func<float, IPiece[]> happens, Node? scenery = null, float aside = 0)
        {
            var things = three.Zip(places, (thing, x) => (thing.Name, X: x, Look: AsOne(look(thing.Name, x), Tag(thing.Points, x + aside, -325)))).ToLookup(thing => thing.Name == answer);
            Node[] others = [.. things[false].Select(thing => Spot(thing.Name, thing.X, -90, 410, 560, thing.Look))];
            var right = things[true].Single();
            return new(line, answer, Page(new Backdrop(place, Mood.Evening), [PipsPoints(), scenery, ready, .. others, Spot(answer, right.X, -90, 410, 560, right.Look, happens(right.X))]), reply);
        }

        QuestionPage Burrows(string line, string reply)
        {
            Node ball = Pic("🥎", -560, 90, 150).Floating(), ready = AsOne(Friend("snail", -770, size: 1.05f, y: 15).Floating(), ball);
            Node Home(string who, float x) => AsOne(Scenic.Oval(x, -180, 420, 400, "#B98256", "#8A5A3A"), Scenic.Oval(x, -150, 300, 290, Dark), Pic(who, x, -130, 240).Floating());
            return Snails(Place.Hills, line, "🐰", reply, ready, [("🐭", 5), ("🐰", 6), ("🐻", 3)], Home,
                x => [new Instead { of = ball }, Home("🐰", x), Pic("🥎", -560, 90, 150).Floating().Moves(-400, -290, .1f, .4f).Moves(x, 22, .5f, .4f), Pic("💫", x + 130, 110, 160).Floating().Comes(.9f), Tag(6, x, -325)],
                AsOne(Scenic.Oval(330, -260, 1560, 820, "#9BD66B", "#5E9E3E"), Scenic.Plank(-900, -185, 36, 380), Scenic.Plank(-670, -185, 36, 380), Scenic.Plank(-785, -90, 230, 30), Scenic.Plank(-785, -200, 230, 30), Scenic.Plank(-780, 0, 300, 36),
                    Scenic.Stroke("M -650 -2 C -520 0 -570 300 -400 318", 62, "#2F7DD1"), Scenic.Stroke("M -650 -8 C -520 -6 -570 290 -400 308", 38, "#7CC7FF")));
        }

        QuestionPage RunAway(string line, string reply)
        {
            static Node Mat(float x) => Scenic.Oval(x, -265, 410, 180, "#FFD54A", "#F2A72E");
            static Node Crowd(string count, float x) => count switch
            {
                "6" => AsOne([Mat(x), .. SideBySide(3, 122).Select(side => Scared(x + side + 32, -50, .47f)), .. SideBySide(3, 122).Select(side => Scared(x + side - 32, -155, .5f))]),
                "3" => AsOne([Mat(x), .. SideBySide(3, 120).Select(side => Scared(x + side, -110, .54f))]),
                _ => AsOne(Mat(x), Scared(x, -70, .72f)),
            };
            var ready = AsOne(Friend("snail", -740, size: 1.25f), Pic("🎱", -450, -230, 260).Moves(-420, -230, 0, 5));
            return Snails(Place.Street, line, "3", reply, ready, [("6", 6), ("3", 3), ("1", 1)], Crowd,
                x => [AsOne(SideBySide(3, 150).Select((side, i) => AsOne(
                    Scenic.Cord("#4A4560", 20, new(x + side - 25, -200), new(x + side - 70, -290), new(x + side - 110, -270)), Scenic.Cord("#4A4560", 20, new(x + side + 25, -200), new(x + side + 60, -300), new(x + side + 100, -300)),
                    Scared(x + side, -60, .6f)).Bobs(0, 50, .15f * i))), Pic("💨", x - 290, -230, 150).Floating()]);
        }

        QuestionPage Hats(string line, string reply)
        {
            static Node Wearer(string who, float x) => who == "owl" ? Friend("owl", x, Pose.Stand, 1, wears: "🎓") : Friend(who, x, Pose.Stand, .76f);
            var ready = AsOne(Friend("snail", -700, size: 1.4f), Pic("⭕", -420, -250, 200));
            return Snails(Place.Castle, line, "👨🏻‍🍳", reply, ready, [("🤴", 3), ("👨🏻‍🍳", 5), ("owl", 2)], Wearer,
                x => [new Instead { of = ready }, Friend("snail", -700, size: 1.4f), Round(x, 130, 135, 36, Friend("👨🏻‍🍳", x, Pose.Stand, .76f)), Tag(5, x + 150, -325)], aside: 150);
        }

        QuestionPage Mouths(string line, string reply)
        {
            static Node Face(string name, float x)
            {
                var (color, mouth, ears, apart) = name switch { "small mouth" => ((Color)"#C9CCE0", 70f, 190f, 150f), "big mouth" => ("#A99AD6", 270, 100, 120), _ => ("#FFB266", 150, 0, 0) };
                return AsOne(
                [
                    Scenic.Oval(x, -290, 400, 60, "#2B254855"),
                    .. new[] { -1, 1 }.SelectMany(side => ears > 0
                        ? new[] { Scenic.Oval(x + side * apart, 165, ears, ears, color, color.Darker(.15f)), Scenic.Oval(x + side * apart, 165, ears * .6f, ears * .6f, "#FFC4DE") }
                        : [Scenic.Cut($"M {x + side * 190} -50 L {x + side * 165} -260 L {x + side * 30} -150 Z", 0, color, color.Darker(.1f))]),
                    Scenic.Oval(x, -50, 410, 460, color.Lighter(.1f), color.Darker(.2f)),
                    .. new[] { -80, 80 }.SelectMany(side => new[] { Scenic.Oval(x + side, 85, 92, 110, Color.White), Scenic.Oval(x + side, 79, 54, 70, Dark), Scenic.Oval(x + side + 10, 94, 20, 24, Color.White), Scenic.Oval(x + side * 1.9f, -5, 70, 44, "#FF9FB5") }),
                    name == "big mouth" ? null : Scenic.Oval(x, 8, 54, 38, "#FF7F9C", "#D9536F"),
                    Scenic.Oval(x, -120, mouth, mouth * .8f, "#8C2A40", "#4A1020"),
                    name == "big mouth" ? AsOne(new[] { -60, 60 }.Select(side => Scenic.Box(x + side, -36, 52, 50, 14, Color.White))) : null,
                ]);
            }
            var ready = AsOne(Friend("snail", -700, size: 1.4f), Pic("🏀", -420, -250, 210));
            return Snails(Place.Circus, line, "big mouth", reply, ready, [("small mouth", 6), ("big mouth", 2), ("middle mouth", 4)], Face,
                x => [new Instead { of = ready }, Friend("snail", -700, size: 1.4f), Pic("🏆", -755, 30, 220).Floating().Comes(.7f), Face("big mouth", x).Wobbles(5, .6f), Pic("🏀", -420, 60, 210).Floating().Moves(x, -120, .1f, .5f), Tag(2, x, -325), new Confetti()]);
        }
    }

    // Fox tries everything, and each ride eats a ticket.
    public Node V6()
    {
        static Node Fox(Pose pose) => Friend("fox", -660, pose, 1.3f, -390);
        static Node Left(int tickets) => AsOne(Enumerable.Range(0, tickets).Select(i => Pic(Ticket, -400 + i * 135, 465, 118).Floating()));
        static Node Ride(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size, waits, with);
        // At the top of the wheel, beside a lit window.
        static Node Gondola(string who) => AsOne(
        [
            .. new[] { (Y: -95f, Size: 200f, Many: 10), (-230, 290, 8) }.SelectMany(row => SideBySide(row.Many, row.Size * .98f).Select((x, i) => Pic((i + row.Many) % 3 == 1 ? "🏡" : i % 5 == 3 ? "⛪" : "🏠", x, row.Y, row.Size).Floating())),
            Pic("🎡", -330, -800, 1700).Floating(),
            Friend(who, -330, Pose.Point, 1.05f, -260).FacingRight().Floating(),
            Scenic.Box(-330, -200, 600, 250, 90, "#B79BF2", "#6B4DA8"), Scenic.Box(-330, -85, 650, 56, 28, "#FFE27A", "#E0912A"),
            .. SideBySide(3, 170).Select(x => Pic("⭐", x - 330, -205, 110).Floating()),
            Scenic.Box(560, -240, 620, 700, 20, "#F7C9A0", "#C98A6B"), Scenic.Cut("M 190 -90 L 560 -370 L 930 -90 Z", 0, "#E8637A", "#A83A55"),
            Pic("soft light", 560, -130, 760).Floating(),
            Scenic.Box(560, -130, 400, 330, 24, "#FFF0B0", "#FFC96B").Edged(18, "#8A5A3A"),
            Scenic.Box(560, -240, 360, 90, 20, "#62B6FF", "#2467BD"), Scenic.Box(450, -185, 130, 60, 28, Color.White, "#D9E4FF"), Pic("🧸", 600, -115, 200).Floating(),
        ]);
        // Each ride takes one ticket.
        static QuestionPage Wish(string line, Place place, Mood hour, int tickets, Pose pose, (string Name, float X, float Y, float Size, Node Waits) best, Node other, string reply, Node? set, params IPiece?[] then)
        {
            Node fox = Fox(pose), last = Pic(Ticket, -400 + (tickets - 1) * 135, 465, 118).Floating();
            return new(line, best.Name, View(place, 1.3f, hour, set, Left(tickets - 1), last, fox, other,
                Ride(best.Name, best.X, best.Y, best.Size, best.Waits, [new Instead { of = fox }, new Instead { of = other }, new Instead { of = last }, .. then])), reply);
        }
        return By(new C10_L18_V6(), () => AskOnPages(Place.Meadow, "fox",
            new("I've got six tickets!", "", UnderTheWheel(Mood.Evening, Friend("fox", 0, Pose.Hold, 1.45f, -400, holds: "empty hands"), Pic(Fan, 0, -90, 450).Floating())),
            new("And I've got one tummy. Help me to choose!", "", AtTheCounter(Mood.Evening, Color.Red, [Friend("fox", 0, Pose.Mouth, 1.9f, -800).Floating().Feels(Feeling.Hungry)], Pic("🍿", -620, -20, 520).Floating(), Pic(Floss, 620, 10, 560).Floating())),
            Wish("I want to see the whole town from above.", Place.Meadow, Mood.Evening, 6, Pose.PointUp, ("big wheel", 460, 40, 840, Pic("🎡", 460, 50, 900)), Ride("tent", -150, -170, 400, Pic("🎪", -160, -160, 420)), "I can see my window!", null, Gondola("fox")),
            Wish("I want something sweet on a stick.", Place.Market, Mood.Evening, 5, Pose.Mouth, ("candy floss", 10, 0, 600, Booth(10, Color.Purple, Floss, 1.05f)), Ride("popcorn", 650, 0, 600, Booth(650, Color.Red, "🍿", 1.05f)), "Now I'm a pink fox.", null, Pic(Dyed(Doing("fox", Pose.Eat, Floss).Name, "#FF8FC4"), 0, 0, 900)),
            Wish("I want to rush down a hill and scream!", Place.Meadow, Mood.Evening, 4, Pose.Cheer, ("roller coaster", 600, -50, 700, Pic(Coaster, 600, -50, 740)), Ride("wooden horse", -30, -100, 560, Pic("🎠", -30, -90, 560)), "Again! … Oh. I've only got three tickets.", null, FromTheFront("fox", "panda")),
            Wish("I want to roll a heavy ball.", Place.Room, Mood.Day, 3, Pose.Beg, ("bowling", 130, -70, 560, Pic(Bowling, 130, -80, 600)), Ride("target", 690, 20, 500, AsOne(Stands(690, 20), Pic(Target, 690, 20, 470).Floating())), "These shoes are much too big.", Alley([]),
                Alley([480], 1.5f), Friend("fox", -430, Pose.Fall, 1.3f).Feels(Feeling.Surprised), Pic("👞", -40, -270, 330), Fallen(5, 480, -330, .46f), Pic("👞", 480, -90, 330).Floating().Turned(30)),
            Wish("I'd like somebody to say boo.", Place.Meadow, Mood.Night, 2, Pose.Listen, (Ghost, 600, -40, 680, Pic(Ghost, 600, -50, 700)), Ride("train", 0, -120, 500, Pic("🚂", -10, -130, 500)), "The ghost was more scared than me.", Lamplight(600, -60, 1300),
                Pic(ScaredGhost, 430, -30, 760).Floating().Wobbles(4, .1f), Friend("fox", -330, Pose.Laugh, 1.25f)),
            Wish("I want to make a lot of noise.", Place.Meadow, Mood.Night, 1, Pose.Clap, ("drums", 20, -130, 480, Pic("scenery/drum", 20, -150, 480)), Ride("owl", 640, -60, 560, Friend("owl", 640, Pose.Hush, 1.3f)), "Boom! Goodnight, funfair!", Lamplight(20, -60, 1500),
                Pic("🎪", -620, 50, 600).Floating().Wobbles(6, .2f), Pic("🎡", 630, 160, 860).Floating().Wobbles(4, .2f), AsOne(new[] { 520f, 760, 1000 }.Select(wide => Scenic.Oval(0, -40, wide, wide * .8f, "#FFFFFF00").Edged(16, "#FFE27A99"))),
                Friend("fox", 0, Pose.Drum, 1.4f, -370).Floating(), Pic("scenery/drum", 0, -190, 560))));
    }

    /// <summary>What happens when one more thing goes on the lorry: it sinks, it needs a wheel, it needs friends who push.</summary>
    static Node[] Packed(string answer) => answer switch
    {
        Gate => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 90, 335, 390).Floating()).Sized(1.2f).At(130, -300).Turned(11), Friend("pip", -770, Pose.Head, 1.25f).Feels(Feeling.Surprised)],
        "candy floss" => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic(Floss, 90, 305, 330).Floating()).Sized(1.05f).At(-200, -370), Friend("bear", 250, Pose.SitOnTheGround, .8f, 30).Floating()],
        "target" => [Lorry(Pic(Floss, -330, 305, 330).Floating(), Pic("🎪", 40, 345, 420).Floating()).Sized(1.25f).At(190, -370), Pic(Target, -310, -272, 250).Floating(), Pic("💥", -310, -272, 480).Floating().Leaves(.6f), Friend("mei", -770, Pose.Cheer, 1.25f)],
        "bowling" => [Lorry(AsOne(SideBySide(5, 150).Select((x, i) => Asleep(x - 120, 330, .62f, i % 2 * 12 - 6))), Scenic.Box(-120, 230, 780, 170, 60, "#8FC9FF", "#4A7FD1")).Sized(1.25f).At(190, -370), Friend("owl", -740, Pose.Hush, 1.3f)],
        Prize => [Truck(Prize).Sized(2).At(-560, -370), Friend("mouse", -330, Pose.Shout, 1, -42).Floating()],
        "roller coaster" => [Lorry(Car(_ => 165, -110, Rider("panda", Pose.Cheer))).Sized(1.1f).At(230, -370), Friend("jun", -770, Pose.PointUp, 1.25f).Feels(Feeling.Surprised)],
        Points => [Lorry(Pic("🎡", -220, 430, 600).Floating(), Pic(TenPoints, 110, 270, 290).Floating()).Sized(1.05f).At(310, -370), Friend("bear", -540, Pose.Push, 1.25f).AtIt().FacingRight()],
        _ => [Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic(Prize, 90, 325, 350).Floating()).Sized(1.05f).At(-320, -370).Moves(-290, -370, 0, 4), Scenic.Cord("#F7E3B5", 16, new(260, -250), new(520, -230)), Friend("snail", 650, size: 1.5f).Moves(690, -370, 0, 4)],
    };

    public Node V9()
    {
        (string, Sprite) gate = (Gate, Gate), balloon = ("balloon", "🎈"), floss = ("candy floss", Floss), lemon = ("lemon", "🍋"), apple = ("apple", "🍏"), target = ("target", Target), points = (Points, Points), bowling = ("bowling", Bowling), drum = ("drum", "🥁"),
            prize = (Prize, Prize), ticket = ("ticket", Ticket), coaster = ("roller coaster", Coaster), horse = ("wooden horse", "🎠"), lolly = ("lollipop", "🍭");
        Node missed = Friend("fox", -640, Pose.Stand, 1.35f).Feels(Feeling.Sad), astray = AsOne(Flight(new(-330, 0), new(60, 420), new(440, 150)), Pic("🥎", 440, 150, 150).Floating()), still = Gong(110), asks = Friend("mei", -600, Pose.Ask, 1.4f), hidden = Text("?", 270, 190, 60, 400, color: Color.White, weight: 800),
            thrower = Friend("mei", -690, Pose.Hold, 1.35f, holds: "🥎"), player = Friend("snail", -740, size: 1.6f), winner = Friend("snail", -740, size: 1.6f), stuck = Friend("bear", -690, Pose.Head, 1.3f).Feels(Feeling.Surprised).Behind(Scenic.Oval(0, 0, 0, 0, "#FFA6CF", "#F272AC"), .16f, .27f), hit = Friend("rabbit", -740, Pose.Throw, 1.05f, holds: "empty hands").FacingRight();
        var part = new C10_L18_V9
        {
            // The day comes back in pictures.
            images = [.. new Sprite[] { Gate, Coaster, Bowling, Target, Prize, Floss }.Select((picture, i) => Later(Panel("photo", (i % 3 - 1) * 520, 230 - i / 3 * 420, 400, 370, Color.White, new PopUp(), Pic(picture, 0, 0, 320))))],
            // Each right answer lights a lamp on this cord.
            BtGroups = [.. Enumerable.Range(0, 9).Select(_ => Later(AsOne([Scenic.Cord("#5B4A8C", 8, SideBySide(23, 50).Select(x => new Vector2(x - 70, Hangs(x) + 34))), .. SideBySide(10, 108).Select(x => Scenic.Oval(x - 70, Hangs(x), 50, 58, "#D5D2E4", "#A5A1BF"))])))],
        };
        var memory = Page(Place.Market, part.images);
        return WithCounter(WithLamps(By(part, () => AskOnPages(Place.Market, "pip",
            new("What a day! Do you remember everything?", "", memory),
            new("Now it all goes on the lorry. Help us!", "", UnderTheWheel(Mood.Evening, Lorry(Friend("snail", -130, size: 1.1f, y: 160).Floating()).Sized(1.25f).At(200, -370), Friend("zarir", -740, Pose.Beckon, 1.35f))),
            Choose("It comes once a year with lights and music.", Gate, "Oh no! The big wheel is too heavy!", null, [balloon, gate, lolly]),
            Choose("Bear's nose is pink and sticky. What did he eat?", "candy floss", "Sit at the front, Bear! Much better.", stuck, [apple, floss, lemon]),
            Choose("Which one has rings and a red middle?", "target", "Pop! Now the target is a wheel.", thrower, [prize, ticket, target]),
            Choose("Ten pins and a heavy ball. What does Snail play?", "bowling", "Shh! The pins are still asleep.", player, [drum, bowling, ticket]),
            Choose("It's soft and brown. What did Snail win?", Prize, "Teddy wants to drive. Help, says Mouse!", winner, [ticket, prize, drum]),
            Choose("It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still in it!", null, [horse, floss, coaster]),
            Choose("Which board shows the points?", Points, "Ten points for pushing, Bear!", null, [("calendar", "calendar"), points, ("clock", "clock 7:30")]),
            Choose("Rabbit threw three balls. Which one was a hit?", Hit, "Snail pulls it all. See you next year!", hit, [("over", "over"), (Hit, Hit), ("under", "under")]),
            Reads("Fox missed. What does he say?", "I'll try again.", ["I've won!", "I'll try again.", "What a hit!"],
                View(Place.Meadow, 1.3f, Mood.Night, Lamplight(-100, 0, 1700), missed, still, astray),
                new Instead { of = missed }, new Instead { of = astray }, new Instead { of = still }, Friend("fox", -640, Pose.Ears, 1.35f), Gong(110), Pic("🥎", 110, -10, 140).Floating().Bobs(-60, 0, .2f), Pic("🎶", -330, 200, 190).Floating()) with { Reply = "Bonnng! That was the dinner gong." },
            Reads("Has Mei won? What does she ask?", "How many points?", ["Who is hungry?", "Where is my hat?", "How many points?"],
                View(Place.Circus, 1.3f, Mood.Day, asks, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30), Pic("🥎", -120, 60, 230), hidden),
                new Instead { of = asks }, new Instead { of = hidden }, Friend("mei", -600, Pose.Cheer, 1.4f), Text("10", 270, 190, 60, 400, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "Ten out of ten!" }))), part,
            View(Place.Meadow, 1.5f, Mood.Night, Lamplight(-380, 0, 1500), Lorry(Pic("🎡", -300, 430, 600).Floating(), Car(_ => 165, 70, Rider("panda", Pose.Wave)).Sized(.6f), Pic("soft light", 700, 130, 500).Floating()).Sized(.8f).At(400, -250).Moves(440, -250, 0, 5),
                Friend("snail", -380, size: 2.1f), Scenic.Oval(-445, 0, 230, 230, "#FFE27A", "#FFC93C").Edged(16, "#7A4B2E"), Pic(Prize, -445, -8, 200).Floating()))
            .Ends("snail", "Goodnight, funfair! Teddy, this is my house.");

        static Node Gong(float x) => AsOne(
            Scenic.Plank(x - 300, -20, 44, 700), Scenic.Plank(x + 300, -20, 44, 700), Scenic.Plank(x, 320, 690, 50),
            Scenic.Cord("#5B4A8C", 12, new(x - 130, 310), new(x - 130, 170)), Scenic.Cord("#5B4A8C", 12, new(x + 130, 310), new(x + 130, 170)),
            Scenic.Oval(x, -10, 480, 480, "#FFD54A", "#E09A1F").Edged(22, "#C47F17"), Scenic.Oval(x, -10, 190, 190, "#FFE89A", "#F2B93A"));

        // Somebody asks for one of three things, or these fill the stage. Whatever was right goes on the lorry, and something happens to it.
        QuestionPage Choose(string line, string answer, string reply, Node? who, IReadOnlyList<(string Name, Sprite Look)> things)
        {
            // What can't stand on a counter stands on the lawn.
            var onLawn = answer is Gate or Hit or "roller coaster";
            var foot = onLawn ? -370 : -275;
            var (middle, apart, size) = who is null ? (0, 620, 600) : (262, 452, 450);
            Node Waits(Sprite look, float x) => look.Name switch
            {
                Gate => Pic(look, x, 5, 790),
                "balloon" or "🎈" or "🍭" => Pic(look, x, -160, 420),
                Hit => Thrown(x, new(x - 10, 90), 130),
                "over" => Thrown(x, new(x + 80, 370), 480),
                "under" => Thrown(x, new(x + 165, -315), 60),
                "calendar" => Leaf("Monday", x, -90, 0).Sized(1.35f),
                Ticket => Pic(look, x, size * .27f + foot, size),
                _ => Pic(look, x, size / 2 + foot, size),
            };
            var there = things.Zip(SideBySide(3, apart), (thing, x) => (thing.Name, thing.Look, X: x + middle)).ToLookup(thing => thing.Name == answer);
            Node[] others = [.. there[false].Select(t => Spot(t.Name, t.X, size / 2 + foot, size, size, Waits(t.Look, t.X)))];
            var right = there[true].Single();
            var stall = onLawn ? null : Counter;
            // Meanwhile it grows dark.
            var isDark = answer is not (Gate or "candy floss" or "target");
            return new(line, answer, View(Place.Meadow, 1.3f, isDark ? Mood.Night : Mood.Evening, [isDark ? Lamplight(150, 0, 1700) : null, who, stall, .. others, Spot(answer, right.X, size / 2 + foot, size, size, Waits(right.Look, right.X),
                [.. others.Append(who).Append(stall).Select(gone => new Instead { of = gone }), .. Packed(answer)])]), reply);
        }

        // A target, and where the ball went.
        static Node Thrown(float x, Vector2 to, float over) => AsOne(
            Stands(x + 20, 60), Pic(Target, x + 20, 60, 340).Floating(), Flight(new(x - 210, -60), new(x - 120, over + 60), to), Pic("🥎", to.X, to.Y, 120).Floating());

        static float Hangs(float x) => 440 + x * x * .00018f;

        Node WithLamps(Node scene)
        {
            foreach (var cord in part.BtGroups) scene.Add(cord);
            foreach (var (i, x) in SideBySide(10, 108).Index()) scene.Add(Named($"lamp {i}", AsOne(Pic("soft light", x - 70, Hangs(x), 150).Floating(), Scenic.Oval(x - 70, Hangs(x), 62, 72, Scenic.Strong[i % 5]))).With(answer: i + 1));
            return scene;
        }
    }
}
