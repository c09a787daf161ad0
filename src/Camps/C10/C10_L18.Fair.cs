using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// At each stall something flies, falls or is eaten.
public sealed partial class C10_L18
{
    public Node V3()
    {
        Node rabbit = Friend("rabbit", -720, Pose.Beg, 1.1f), climbs = AsOne(Rails(Peak, -300), Drives(Peak, -160, 60, 5)), bearded = Friend("fox", -300, Pose.Stand, 1.3f).Behind(Pic(Floss, 0, 0, 0), .43f, .7f), jun = Friend("jun", -560, Pose.Hold, 1.15f, holds: "🎱"), mei = Friend("mei", -650, Pose.Hold, 1.1f, holds: "🥎"),
            dry = AsOne(Friend("bear", 300, Pose.Listen, .88f), Pic("🪣", 300, 305, 200).Floating()), snail = Friend("snail", -620, size: 1.2f), teddy = Pic(Prize, -40, -60, 640), written = Text("12", 190, 170, -40, 300, color: Color.White, weight: 800);
        QuestionPage[] asked =
        [
            Reads("It goes up slowly, and comes down fast. What is it?", "roller coaster", ["roller coaster", "bowling", "prize"],
                Page(Place.Hills, climbs, rabbit),
                new Instead { of = rabbit }, new Instead { of = climbs }, Rails(Swoop), Drives(Swoop, -560, -130, 1.2f, Rider("rabbit", Pose.Head))) with { Reply = "Aaah! Hold on to your ears!" },
            Reads("It's pink and sweet, and now it's Fox's beard.", "candy floss", ["target", "candy floss", "points"],
                Page(Place.Park, bearded),
                new Instead { of = bearded }, Friend("fox", -300, Pose.Laugh, 1.3f, wears: Dyed("nightcap", TrueRed)).Behind(Pic(Floss, 0, 0, 0), .43f, .7f), Pic("🎁", 110, -240, 260), Pic("🎁", 320, -280, 180)) with { Reply = "Ho, ho, ho! Who wants a present?" },
            Reads("I've got a heavy ball. What am I going to play?", "bowling", ["funfair", "candy floss", "bowling"],
                Page(Place.Room, Alley([160], 1.3f), Pins(160, -82, .97f), jun).Bare(),
                new Instead { of = jun }, Alley([]), Scenic.Box(0, -340, 2400, 170, 0, "#F3C78F", "#E8AF6C"), Friend("jun", -700, Pose.Push, 1.15f).AtIt().FacingRight().Feels(Feeling.Happy), Pic("🎱", -420, -260, 190).Moves(-350, -260, .2f, 2).Turns(-90, .2f, 2),
                AsOne(SideBySide(4, 155).Select((x, i) => Scared(x + 160, -60, .6f).Wobbles(7, .1f * i))), AsOne(SideBySide(3, 155).Select((x, i) => Scared(x + 160, -170, .66f).Wobbles(-7, .1f * i)))) with { Reply = "They're shaking already." },
            Reads("What does Mei want to hit?", "target", ["target", "roller coaster", "prize"],
                Page(Place.Playground, Scenic.Plank(110, 20, 40, 800), Scenic.Plank(220, 410, 300, 36), mei, Stands(-190, 20), Pic(Target, -190, 20, 470).Floating(), dry),
                new Instead { of = mei }, new Instead { of = dry }, Friend("mei", -650, Pose.Cheer, 1.1f), Pic("🥎", -190, 20, 150).Floating(), Pic("💥", -190, 20, 330).Floating().Leaves(.5f),
                Friend("bear", 300, Pose.Shrug, .88f).Feels(Feeling.Surprised), Pic("💧", 180, 20, 80).Floating(), Pic("💧", 425, 50, 80).Floating(), Pic("💧", 165, -120, 70).Floating(), Pic("💧", 435, -100, 70).Floating(), Pic("🪣", 300, 205, 240).Floating().Turned(180)) with { Reply = "Right in the middle! Sorry, Bear." },
            Reads("Rabbit has 12. Twelve what?", "points", ["bowling", "points", "target"],
                Page(Place.Market, Friend("zarir", -600, Pose.Write, 1.15f), Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30),
                    Pic("🐻", -110, 160, 190), Text("8", 190, 170, 160, 300, color: Color.White, weight: 800), Pic("🐰", -110, -40, 190), written),
                new Instead { of = written }, Text("14", 190, 170, -40, 300, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "And two more for her ears!" },
            Reads("The winner gets this teddy. It's the …", "prize", ["points", "funfair", "prize"],
                Page(Place.Circus, snail, teddy),
                new Instead { of = snail }, new Instead { of = teddy }, Pic(Prize, -160, -70, 660), Friend("snail", -160, size: .75f, y: 205).Floating()) with { Reply = "Snail won it. Now Teddy has a hat!" },
        ];
        (string Line, Node Page)[] told =
        [
            ("There are three stalls.", Page(Place.Market, Booth(-610, Color.Red, Target), Booth(0, Color.Blue, "🦆"), Booth(610, Color.Purple, Floss))),
            ("At the first one, you throw at a target.", Page(Place.Market, Booth(700, Color.Blue, "🦆").Sized(.9f), Booth(190, Color.Red, Target).Sized(1.12f), Friend("mei", -560, Pose.Throw, 1.2f, holds: "empty hands").FacingRight(), Pic("🥎", -400, 130, 130).Floating().Moves(190, 9, .5f, .7f))),
            ("At the second one, you fish for ducks.", Page(Place.Market, Booth(340, Color.Blue, null).Sized(1.12f),
                Scenic.Oval(330, -270, 1160, 290, "#E8B98A", "#C98E5C"), Scenic.Oval(330, -260, 1080, 240, "#9BDDF8", "#57BFF5"),
                Pic("🦆", 360, -130, 290).Floating(), Pic("🦆", 690, -130, 290).Floating(), Ripple(360, -262), Ripple(690, -262), Friend("pip", -520, Pose.Fish, 1.45f, holds: "🦆").FacingRight(),
                Pic("🦆", -86, -90, 290).Floating(), Scenic.Stroke("M -26 0 A 26 26 0 1 1 26 0 A 26 26 0 1 1 -26 0", 14, "#FFC93C").At(-100, 60), Pic("💧", -90, -265, 60).Floating(), Pic("💧", -30, -285, 50).Floating())),
            ("At the last one, Bear eats.", Page(Place.Market, Booth(340, Color.Purple, Floss).Sized(1.12f), Friend("bear", -260, Pose.Eat, 1.3f, holds: Floss))),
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
    static Node Booth(float x, Color colour, Sprite? sells) => AsOne(
    [
        .. new[] { -235, 235 }.Select(side => Scenic.Box(side, 0, 34, 640, 6, "#C98E5C", "#A9704A")),
        sells is null ? null : Pic(sells, 0, 8, 380).Floating(),
        Scenic.Box(0, -255, 550, 220, 20, "#E8B98A", "#C98E5C"),
        .. SideBySide(6, 98).Select((stripe, i) => Scenic.Box(stripe, 320, 100, 180, 40, i % 2 == 0 ? colour : Color.White, i % 2 == 0 ? colour.Darker(.1f) : "#EDEFF5")),
    ]).At(x, 0);

    public Node V5()
    {
        const float board = 440;
        float[] places = [-130, 300, 730];
        // Each player has four throws, and every one is written on the board.
        QuestionPage[] throws =
        [
            Hello("pip", "Here's Pip! Her arms are short, but her heart is big."),
            Stall(Place.Market, "She aims at the red target.", "red target", "Hit! Five points!", "🥎", 80, 400, Pose.Cheer, [("blue target", 6), ("red target", 5), ("yellow target", 3)],
                AsOne(places.Select(x => AsOne(Scenic.Plank(x, -250, 64, 280), Scenic.Plank(x, -372, 230, 34)))), null,
                x => [Pic("red target", x, 80, 400).Floating(), Pic("🥎", -440, 0, 150).Moves(x, 80, .1f, .6f), Pic("💥", x, 80, 330).Appears(.7f).Leaves(1.4f)]),
            Bowls("She rolls at the lane with three pins.", "Clack, clack, clack!"),
            Stall(Place.River, "The ring lands on something that quacks.", "🦆", "Now it has a necklace.", "⭕", -110, 300, Pose.Laugh, [("🐸", 3), ("🐟", 5), ("🦆", 2)],
                AsOne(Scenic.Oval(300, -215, 1290, 280, "#E8B98A", "#C98E5C"), Scenic.Oval(300, -205, 1210, 236, "#9BDDF8", "#57BFF5")), AsOne(places.Select(x => Ripple(x, -230))),
                x => [Pic("⭕", -440, 200, 170).Moves(x, 80, .1f, .5f).Leaves(.6f), Round(x - 55, -95, 70, 24, Pic("🦆", x, -110, 300).Floating()).Appears(.6f)]),
            Stall(Place.Playground, "It falls into something for your head.", "🎩", "Hey, says the rabbit in the hat!", "🏀", -170, 380, Pose.Cheer, [("🪣", 1), ("🧺", 2), ("🎩", 5)], null, null,
                _ => [Pic(OpenHat, 260, -100, 600).Floating(), Pic("🐇", 260, 190, 330).Floating().Comes(.5f), Pic("🏀", -440, 0, 190).Moves(90, 330, .1f, .4f).Moves(-60, -280, .6f, .4f), Pic(HatFront, 260, -100, 600).Floating()]),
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

        static QuestionPage Hello(string who, string line) => new(line, "", Page(new Backdrop(Place.Park, who == "snail" ? Mood.Evening : Mood.Day),
        [
            .. Lamps(),
            who == "snail" ? PipsPoints() : null,
            Pic(who == "pip" ? "🎪" : Prize, 480, -30, 680),
            who == "snail" ? Friend(who, -260, size: 1.8f) : Friend(who, -260, Pose.Cheer, 1.5f),
        ]));

        // Three things to throw at stand behind or before something, and have their points on them.
        QuestionPage Stall(Place place, string line, string answer, string reply, Sprite flies, float y, float size, Pose then, (string Name, int Points)[] three, Node? behind, Node? before, Func<float, IPiece[]> lands)
        {
            var ready = Friend("pip", -640, Pose.Hold, 1.3f, holds: flies);
            var things = three.Zip(places, (thing, x) => (thing.Name, X: x, Look: Pic(thing.Name == "🎩" ? OpenHat : thing.Name, x, thing.Name == "🐟" ? y - 30 : y, thing.Name == "🐟" ? size * .8f : size).Floating())).ToLookup(thing => thing.Name == answer);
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
                ? Spot("3", x, -120, 420, 440, Rack(3, x), new Instead { of = ready }, Friend("pip", -730, Pose.Push, 1.2f).AtIt().FacingRight().Feels(Feeling.Happy), Fallen(3, x, -190, .6f), Pic("🎱", -400, -380, 140).Moves(x + 60, -360, 0, .5f), Text("3", 200, x, 60, 300, color: Color.Yellow, weight: 800).Comes(.2f))
                : Spot($"{count}", x, -120, 420, 440, Rack(count, x)))]).Bare(), reply);
        }

        // Snail's games have other rules. Each is right in a way of its own.
        QuestionPage Snails(Place place, string line, string answer, string reply, Node ready, (string Name, int Points)[] three, Func<string, float, Node> look, Func<float, IPiece[]> happens, Node? scenery = null)
        {
            var things = three.Zip(places, (thing, x) => (thing.Name, X: x, Look: AsOne(look(thing.Name, x), Tag(thing.Points, x, -325)))).ToLookup(thing => thing.Name == answer);
            Node[] others = [.. things[false].Select(thing => Spot(thing.Name, thing.X, -90, 410, 560, thing.Look))];
            var right = things[true].Single();
            return new(line, answer, Page(new Backdrop(place, Mood.Evening), [PipsPoints(), scenery, ready, .. others, Spot(answer, right.X, -90, 410, 560, right.Look, happens(right.X))]), reply);
        }

        QuestionPage Burrows(string line, string reply)
        {
            Node ball = Pic("🥎", -560, 90, 150).Floating(), ready = AsOne(Friend("snail", -770, size: 1.05f, y: 15).Floating(), ball);
            Node Home(string who, float x) => AsOne(Scenic.Oval(x, -180, 420, 400, "#B98256", "#8A5A3A"), Scenic.Oval(x, -150, 300, 290, Dark), Pic(who, x, -130, 240).Floating());
            return Snails(Place.Hills, line, "🐰", reply, ready, [("🐭", 5), ("🐰", 6), ("🐻", 3)], Home,
                x => [new Instead { of = ball }, Home("🐰", x), Pic("🥎", -560, 90, 150).Floating().Moves(-330, -270, .1f, .4f).Moves(x, 75, .5f, .4f), Pic("💫", x + 130, 110, 160).Floating().Comes(.9f), Tag(6, x, -325)],
                AsOne(Scenic.Plank(-900, -185, 36, 380), Scenic.Plank(-670, -185, 36, 380), Scenic.Plank(-785, -90, 230, 30), Scenic.Plank(-785, -200, 230, 30), Scenic.Plank(-780, 0, 300, 36),
                    Scenic.Stroke("M -640 -2 C -470 0 -520 300 -290 318", 62, "#2F7DD1"), Scenic.Stroke("M -640 -8 C -470 -6 -520 290 -290 308", 38, "#7CC7FF")));
        }

        QuestionPage RunAway(string line, string reply)
        {
            static Node Mat(float x) => Scenic.Oval(x, -275, 400, 130, "#FFD54A", "#F2A72E");
            static Node Crowd(string count, float x) => count switch
            {
                "6" => AsOne([Mat(x), .. SideBySide(3, 112).Select(side => Scared(x + side, 10, .44f)), .. SideBySide(3, 116).Select(side => Scared(x + side, -130, .5f))]),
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
                x => [new Instead { of = ready }, Friend("snail", -700, size: 1.4f), Round(x, 130, 135, 36, Friend("👨🏻‍🍳", x, Pose.Stand, .76f)), Tag(5, x, -325)]);
        }

        QuestionPage Mouths(string line, string reply)
        {
            static Node Face(string name, float x)
            {
                var (color, mouth) = name switch { "small mouth" => ((Color)"#7CC7FF", 70f), "big mouth" => ("#FF9E57", 270), _ => ("#9BD66B", 150) };
                return AsOne(
                [
                    Scenic.Plank(x, -310, 60, 140), Scenic.Plank(x, -372, 230, 34),
                    Scenic.Oval(x, -30, 400, 480, color, color.Darker(.15f)),
                    .. new[] { -75, 75 }.SelectMany(side => new[] { Scenic.Oval(x + side, 110, 92, 110, Color.White), Scenic.Oval(x + side, 104, 44, 58, Dark) }),
                    Scenic.Oval(x, -105, mouth, mouth * .85f, "#7A1F33", "#4A1020"),
                ]);
            }
            var ready = AsOne(Friend("snail", -700, size: 1.4f), Pic("🏀", -420, -250, 210));
            return Snails(Place.Circus, line, "big mouth", reply, ready, [("small mouth", 6), ("big mouth", 2), ("middle mouth", 4)], Face,
                x => [new Instead { of = ready }, Friend("snail", -700, size: 1.4f), Pic("🏆", -705, 95, 200).Floating().Comes(.7f), Face("big mouth", x).Wobbles(5, .6f), Pic("🏀", -420, 60, 210).Floating().Moves(x, -105, .1f, .5f), Tag(2, x, -325), new Confetti()]);
        }
    }

    // Fox tries everything, and each ride eats a ticket.
    public Node V6()
    {
        static Node Fox(Pose pose) => Friend("fox", -640, pose, 1.15f);
        static Node Left(int tickets) => AsOne(Enumerable.Range(0, tickets).Select(i => Pic(Ticket, -520 + i * 135, 465, 118).Floating()));
        static Node Ride(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size, waits, with);
        static Node Best(string name, float x, float y, float size, Node waits, Node fox, Node other, params IEnumerable<IPiece?> with) => Spot(name, x, y, size, size, waits, [new Instead { of = fox }, new Instead { of = other }, .. with]);
        // At the top of the wheel, with the town below.
        static Node Gondola(string who) => AsOne(
        [
            Scenic.Oval(0, -420, 2300, 560, "#E9D9B8", "#D9C49A"),
            .. new[] { (Y: -170f, Size: 150f, Many: 14), (-250, 200, 11), (-350, 260, 9) }.SelectMany(row => SideBySide(row.Many, row.Size * .93f).Select((x, i) => Pic((i + row.Many) % 4 == 1 ? "🏡" : (i + row.Many) % 7 == 2 ? "⛪" : "🏠", x, row.Y, row.Size).Floating())),
            Pic("soft light", 640, -190, 700).Floating(), Pic("🏠", 640, -200, 380).Floating(), Scenic.Box(672, -172, 120, 120, 14, "#FFE27A").Edged(10, "#8A5A3A"), Pic("🦊", 672, -172, 98).Floating(),
            Pic("🎡", 0, -760, 1500).Floating(),
            Friend(who, 0, Pose.Point, .95f, -120).FacingRight().Floating(),
            Scenic.Box(0, -50, 520, 210, 70, "#A98BE8", "#7A5BB5"),
            Scenic.Box(0, 40, 570, 56, 28, "#FFD54A", "#F2A72E"),
            .. SideBySide(3, 150).Select(x => Pic("⭐", x, -60, 100).Floating()),
        ]);
        Node wheel = Fox(Pose.PointUp), sweet = Fox(Pose.Mouth), coaster = Fox(Pose.Cheer), bowls = Fox(Pose.Beg), ghost = Fox(Pose.Listen), drums = Fox(Pose.Clap),
            tent = Ride("tent", -130, -200, 380, Pic("🎪", -130, -190, 370)), horse = Ride("wooden horse", 0, -90, 560, Pic("🎠", 0, -90, 560)), train = Ride("train", 0, -120, 500, AsOne(Pic("🚂", 0, -140, 470), Pic("🎈", 130, 200, 230).Floating(), Pic("🐥", 110, 30, 150).Floating())),
            corn = Ride("popcorn", 640, 0, 600, Booth(640, Color.Red, "🍿")), round = Ride("target", 690, 20, 500, AsOne(Stands(690, 20), Pic(Target, 690, 20, 470).Floating())), book = Ride("book", 610, -150, 430, Pic("📖", 610, -170, 430));
        return By(new C10_L18_V6(), () => AskOnPages(Place.Park, "fox",
            new("I've got six tickets!", "", Fair(Friend("fox", -20, Pose.Hold, 1.35f, holds: Fan))),
            new("And I've got one tummy. Help me to choose!", "", Fair(Friend("fox", -60, Pose.Mouth, 1.3f).Feels(Feeling.Hungry))),
            new("I want to see the whole town from above.", "big wheel", Page(Place.Hills, [Left(6), wheel,
                tent, Best("big wheel", 480, 40, 820, Pic("🎡", 480, 50, 850), wheel, tent, Gondola("fox"))]),
                "I can see my window!"),
            new("I want something sweet on a stick.", "candy floss", Page(Place.Market, Left(5), sweet,
                Best("candy floss", 40, 0, 600, Booth(40, Color.Purple, Floss), sweet, corn, Pic(Dyed(Doing("fox", Pose.Eat, Floss).Name, "#FF8FC4"), 0, 25, 920)), corn),
                "Now I'm a pink fox."),
            new("I want to rush down a hill and scream!", "roller coaster", Page(Place.Meadow, Left(4), coaster,
                horse, Best("roller coaster", 610, -80, 620, Pic(Coaster, 610, -70, 620), coaster, horse, FromTheFront("fox", "panda"))),
                "Again! … Oh. I've only got three tickets."),
            new("I want to roll a heavy ball.", "bowling", Page(Place.Room, Alley([]), Left(3), bowls,
                Best("bowling", 130, -70, 560, Pic(Bowling, 130, -90, 560), bowls, round, Alley([420], 1.3f), Friend("fox", -540, Pose.Shrug, 1.15f), Pic("👞", -615, -248, 330), Pic("👞", -365, -248, 330), Fallen(3, 420, -170, .8f), Pic("🎱", -150, -365, 170).Moves(420, -365, .1f, .6f)), round).Bare(),
                "These shoes are much too big."),
            new("I'd like somebody to say boo.", Ghost, Page(new Backdrop(Place.Castle, Mood.Evening), Left(2), ghost,
                train, Best(Ghost, 600, -60, 620, Pic(Ghost, 600, -70, 620), ghost, train, Pic(ScaredGhost, 470, -60, 620).Floating().Wobbles(4, .1f), Friend("fox", -160, Pose.Shout, 1.25f))),
                "The ghost was more scared than me."),
            new("I want to make a lot of noise.", "drums", Page(new Backdrop(Place.Park, Mood.Evening), [.. Lamps(), Left(1), drums,
                Best("drums", 60, -130, 480, Pic("scenery/drum", 60, -160, 430), drums, book, Pic("🎡", 690, 150, 560), Pic("🎪", -700, 20, 470), Pic("💥", -60, 60, 1000).Floating().Comes(.3f), Friend("fox", -60, Pose.Drum, 1.3f)), book]),
                "Boom! Goodnight, funfair!")));
    }

    /// <summary>Everything that is on the lorry by now; the last came just now.</summary>
    static Node Packed(int count, bool withTeddy = true)
    {
        Node[] all =
        [
            Pic("🎡", -445, 435, 550), Pic(Floss, -125, 325, 340), Pic(Target, 75, 290, 250),
            AsOne(SideBySide(2, 100).Select((x, i) => Asleep(284 + x, 277, .42f, i * 8 - 4))),
            Pic(Prize, 520, 510, 290), Car(x => 462, -20, Rider("panda", Pose.Cheer)).Sized(.5f), Pic(TenPoints, 284, 452, 200), Pic("🥎", 520, 680, 95),
        ];
        return Lorry(all.Take(count).Select((thing, i) => i == count - 1 ? thing.Floating().Comes(.15f) : thing.Floating()).Where((_, i) => withTeddy || i != 4));
    }

    public Node V9()
    {
        (string, Sprite) gate = (Gate, Gate), balloon = ("balloon", "🎈"), floss = ("candy floss", Floss), corn = ("popcorn", "🍿"), lemon = ("lemon", "🍋"), target = ("target", Target), points = (Points, Points), bowling = ("bowling", Bowling), drum = ("drum", "🥁"),
            prize = (Prize, Prize), ticket = ("ticket", Ticket), coaster = ("roller coaster", Coaster), horse = ("wooden horse", "🎠"), lolly = ("lollipop", "🍭");
        Node missed = Friend("fox", -680, Pose.Shrug, 1.1f), astray = Pic("🥎", -360, -310, 130), still = Gong(110), asks = Friend("mei", -560, Pose.Ask, 1.15f), hidden = Text("?", 270, 190, 60, 400, color: Color.White, weight: 800),
            thrower = Friend("mei", -690, Pose.Hold, 1.25f, holds: "🥎"), player = AsOne(Friend("snail", -800, size: 1), Pic("🎱", -540, -265, 210).Moves(-525, -265, 0, 5)), winner = AsOne(Friend("snail", -700, size: 1.4f), Pic(Silhouette(Prize, "#4A3A6B"), -700, 105, 300).Floating());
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
            new("Now it all goes on the lorry. Help us!", "", Page(new Backdrop(Place.Park, Mood.Evening), Packed(0).At(130, -370), Friend("zarir", -760, Pose.Beckon, 1.1f), Friend("snail", -190, size: .9f, y: -205).Floating())),
            Choose(Place.Park, Mood.Evening, "It comes once a year with lights and music.", Gate, "Goodbye, big wheel! See you next year!", null, [balloon, gate, lolly], Friend("pip", -770, Pose.Wave, 1.3f)),
            Choose(Place.Market, Mood.Day, "Which one is pink and sweet?", "candy floss", "Pip, that isn't a hat!", null, [floss, corn, lemon], Friend("pip", -780, Pose.Laugh, 1.15f).Behind(Pic(Floss, 0, 0, 0), -.42f, .85f)),
            Choose(Place.Street, Mood.Day, "Which one has rings and a red middle?", "target", "Ping! Now it's on the lorry, too.", thrower, [prize, ticket, target], Friend("mei", -770, Pose.Cheer, 1.15f)),
            Choose(Place.Hills, Mood.Evening, "A heavy ball rolls at the pins. What does Snail play?", "bowling", "Shh! The pins are still asleep.", player, [drum, bowling, ticket], Friend("owl", -770, Pose.Hush, 1.1f)),
            Choose(Place.Mountains, Mood.Day, "Look at the shadow! What did Snail win?", Prize, "Teddy wants to see the road.", winner, [ticket, prize, drum], Friend("snail", -770, size: 1.15f)),
            Choose(Place.Meadow, Mood.Day, "It climbs slowly, and then everybody screams.", "roller coaster", "Panda is still in it!", null, [horse, floss, coaster], Friend("jun", -770, Pose.PointUp, 1.1f).Feels(Feeling.Surprised)),
            Choose(Place.Market, Mood.Evening, "Who won? Which board shows the points?", Points, "Ten! That goes on the lorry, too.", null, [("calendar", "calendar"), points, ("clock", "clock 7:30")], Friend("zarir", -770, Pose.Clap, 1.1f)),
            Choose(Place.Playground, Mood.Day, "Rabbit threw three balls. Which one was a hit?", Hit, "Ouch, says Teddy!", null, [("over", "over"), (Hit, Hit), ("under", "under")], Friend("rabbit", -770, Pose.Head, 1).Feels(Feeling.Surprised)),
            Reads("Fox missed. What does he say?", "I'll try again.", ["I've won!", "I'll try again.", "What a hit!"],
                Page(Place.Meadow, missed, still, astray),
                new Instead { of = missed }, new Instead { of = astray }, new Instead { of = still }, Friend("fox", -680, Pose.Ears, 1.1f), Gong(110), Pic("🥎", 110, -10, 140).Floating().Bobs(-60, 0, .2f), Pic("🎶", -330, 200, 190).Floating()) with { Reply = "Bonnng! That was the dinner gong." },
            Reads("Has Mei won? What does she ask?", "How many points?", ["Goodnight!", "I'll try again.", "How many points?"],
                Page(Place.Circus, asks, Stands(60, 60), Flat("board", 60, 60, 700, 430, "#2F7D5C", 30), Pic("🥎", -120, 60, 230), hidden),
                new Instead { of = asks }, new Instead { of = hidden }, Friend("mei", -560, Pose.Cheer, 1.15f), Text("10", 270, 190, 60, 400, color: Color.Yellow, weight: 800).Comes(.2f)) with { Reply = "Ten out of ten!" }))), part,
            Page(new Backdrop(Place.Hills, Mood.Night), Glow(-300, 0), Packed(7, false).Sized(.62f).At(460, -290).Moves(500, -290, 0, 5),
                Friend("snail", -330, size: 2), Scenic.Oval(-390, -20, 210, 210, "#FFE27A", "#FFC93C").Edged(16, "#7A4B2E"), Pic("🧸", -390, -30, 180).Floating()))
            .Ends("snail", "Goodnight, funfair! Teddy, this is my house.");

        static Node Gong(float x) => AsOne(
            Scenic.Plank(x - 300, -20, 44, 700), Scenic.Plank(x + 300, -20, 44, 700), Scenic.Plank(x, 320, 690, 50),
            Scenic.Cord("#5B4A8C", 12, new(x - 130, 310), new(x - 130, 170)), Scenic.Cord("#5B4A8C", 12, new(x + 130, 310), new(x + 130, 170)),
            Scenic.Oval(x, -10, 480, 480, "#FFD54A", "#E09A1F").Edged(22, "#C47F17"), Scenic.Oval(x, -10, 190, 190, "#FFE89A", "#F2B93A"));

        // Somebody asks for one of three things, or these fill the stage. Whatever was right comes on the lorry.
        QuestionPage Choose(Place place, Mood mood, string line, string answer, string reply, Node? who, IReadOnlyList<(string Name, Sprite Look)> things, Node packs)
        {
            var (middle, apart, size) = who is null ? (0, 620, 560) : (262, 452, 435);
            Node Waits(Sprite look, float x) => look.Name switch
            {
                Gate => Pic(look, x, 5, 750),
                "balloon" or "🎈" or "🍭" => Pic(look, x, -190, 360),
                Hit => Thrown(x, new(x + 40, 60), 60),
                "over" => Thrown(x, new(x + 60, 370), 480),
                "under" => Thrown(x, new(x + 170, -315), 60),
                "calendar" => Leaf("Monday", x, -60, 0).Sized(1.35f),
                _ => Pic(look, x, size / 2 - 370, size),
            };
            var there = things.Zip(SideBySide(3, apart), (thing, x) => (thing.Name, thing.Look, X: x + middle)).ToLookup(thing => thing.Name == answer);
            Node[] others = [.. there[false].Select(t => Spot(t.Name, t.X, size / 2 - 370, size, size, Waits(t.Look, t.X)))];
            var right = there[true].Single();
            return new(line, answer, Page(new Backdrop(place, mood), [who, .. others, Spot(answer, right.X, size / 2 - 370, size, size, Waits(right.Look, right.X),
                [.. others.Append(who).Select(gone => new Instead { of = gone }), packs, Packed(Array.IndexOf(answers, answer) + 1).At(130, -370)])]), reply);
        }

        // A target, and where the ball went.
        static Node Thrown(float x, Vector2 to, float over) => AsOne(
            Stands(x + 40, 60), Pic(Target, x + 40, 60, 330).Floating(), Flight(new(x - 280, -60), new(x - 120, over + 60), to), Pic("🥎", to.X, to.Y, 120).Floating());

        static float Hangs(float x) => 440 + x * x * .00018f;

        Node WithLamps(Node scene)
        {
            foreach (var cord in part.BtGroups) scene.Add(cord);
            foreach (var (i, x) in SideBySide(10, 108).Index()) scene.Add(Named($"lamp {i}", AsOne(Pic("soft light", x - 70, Hangs(x), 150).Floating(), Scenic.Oval(x - 70, Hangs(x), 62, 72, Scenic.Strong[i % 5]))).With(answer: i + 1));
            return scene;
        }
    }

    /// <summary>In this order they come on the lorry.</summary>
    static readonly string[] answers = [Gate, "candy floss", "target", "bowling", Prize, "roller coaster", Points, Hit];
}
