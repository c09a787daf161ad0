using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    public Node V1()
    {
        var part = new C1_L02_V1();
        Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];
        Tell(part, "One. One bus!", "One, two. Two ducks!", "One, two, three. Three stars!", "One, two, three, four. Four fish!", "One, two, three, four, five. Five flowers!", "Bye-bye!");
        Node Wall(string name, float x) => Group(name, x, 60, 1700, 700, things.Select((thing, i) =>
            Panel("card", (i - 2) * 335, 0, 305, 480, Color.White, Text($"{i + 1}", 220, 0, 90, 280, 230, Balloons.Colours[i], weight: 800), Pic(thing, 0, -110, 190))));
        var scene = Scene(part,
        [
            new Backdrop(Place.Hills),
            Wall("opening", -2200),
            .. things.Select((thing, i) => Many(thing, i + 1)),
            Group("wave", 0, 60, 900, 700, Big("👋", 0, 0, 420)),
            Wall("end", 0),
        ]);
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    /// <summary>So many of them in a row or two.</summary>
    static Node Many(Sprite picture, int count)
    {
        const float size = 300;
        var group = Group($"{count} {picture.Name}", 0, 70, 1700, 640);
        for (var i = 0; i < count; i++)
        {
            var row = count > 3 && i >= (count + 1) / 2 ? 1 : 0;
            var inRow = count <= 3 ? count : row == 0 ? (count + 1) / 2 : count / 2;
            var place = row == 0 ? i : i - (count + 1) / 2;
            group.Add(Big(picture, (place - (inRow - 1) / 2f) * size * 1.25f, count > 3 ? 155 - row * 310 : 0, count == 1 ? size * 1.5f : size));
        }
        return group;
    }

    public Node V2()
    {
        var part = new C1_L02_V2();
        Tell(part, "This is number one. Write one.", "This is number two. Write two.", "This is number three. Write three.", "This is number four. Write four.", "This is number five. Write five.");
        var scene = Scene(part, numbers.Select((_, i) => Page(Place.Paper,
            Panel("sheet", -330, 80, 560, 640, Color.White, Text($"{i + 1}", 760, 0, -22, 540, 1250, Color.Ink.Fade(.18f), weight: 800)),
            Group("things", 330, 80, 700, 640, Things("🍎", i + 1, i == 0 ? 400 : i < 4 ? 260 : 185)))));
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        return scene;
    }

    static IEnumerable<Node> Things(Sprite picture, int count, float size) => Enumerable.Range(0, count).Select(i =>
        Pic(picture, (i % 2 - (count == 1 || i == count - 1 && count % 2 == 1 ? 0 : .5f)) * size * 1.2f, ((count - 1) / 2 / 2f - i / 2) * size * 1.1f, size));

    public Node V3()
    {
        var part = new C1_L02_V3();
        (Sprite Thing, string Name, int Count)[] pairs = [("🐱", "cats", 2), ("🐰", "rabbits", 3), ("🍌", "bananas", 5), ("🚗", "cars", 4)];
        Tell(part, [.. pairs.SelectMany(p => new[] { $"How many {p.Name}? Draw a line for each.", $"{numbers[p.Count - 1]} {p.Name}!" })]);
        var scene = Scene(part, pairs.Select(p => Page(Place.Paper,
            Panel("answer", 640, 90, 380, 500, Color.Yellow, Text($"{p.Count}", 360, 0, 0, 360, 480, Color.White, weight: 800)),
            Group("things", -250, 90, 1240, 640, Row(p.Thing, p.Count)))));
        foreach (var page in scene.Children) page["answer"].Hide();
        part.mouseDraw = scene.Add(Canvas(Color.Blue, 16)).Get<MouseDraw>();
        return scene;
    }

    static IEnumerable<Node> Row(Sprite thing, int count)
    {
        var size = Math.Min(480, 1240f / count);
        return Enumerable.Range(0, count).Select(i => Pic(thing, (i - (count - 1) / 2f) * size, 0, size * .92f));
    }

    public Node V4()
    {
        var part = new C1_L02_V4();
        Tell(part, "One flower for the bee.", "Two flowers for the bee.", "Three flowers for the bee.", "Four flowers for the bee.", "Five flowers for the bee.", "The bee is happy.", "Good night, little bee!");
        Node Garden(int flowers, params IEnumerable<IPiece?> with) => new Node("garden")
        {
            With =
            {
                Pill("bed", 0, -203, 1720, 80, "#9A6B45"),
                Enumerable.Range(0, 5).Select(i => i < flowers ? Pic("🌻", -640 + i * 320, -60, 300) : Pic("🌱", -640 + i * 320, -135, 130)),
                with,
            },
        }.Fill();

        var scene = Scene(part, new Backdrop(Place.Meadow), Garden(1), Garden(2), Garden(3), Garden(4), Garden(5), Garden(5, Big("💛", 0, 300, 170)),
            new Node("evening") { With = { new Backdrop(Place.Night), Pic("🌻", 0, -60, 360) } }.Fill(),
            new Node("night") { With = { new Backdrop(Place.Night), Pic("🌻", 0, -60, 360), Pic("💤", 200, 230, 160) } }.Fill());
        foreach (var page in scene.Children.Skip(1)) page.Hide();
        scene[0].LocalPosition = new(1920, 0);

        var bee = Pic("🐝", 0, 60, 190);
        part.flyAnimator = new Animator { First = "0" };
        static float FlowerOf(int section) => section > 4 ? 0 : -640 + section * 320;
        for (var i = 0; i < 7; i++)
        {
            var (from, to) = (i == 0 ? -1100 : FlowerOf(i - 1), FlowerOf(i));
            part.flyAnimator.Motions.Add(new()
            {
                Name = $"{i}",
                Length = 1.4f,
                Tracks = [Track.Of("🐝", Moves.X, (0, from), (1, to)), Track.Of("🐝", Moves.Y, (0, 150), (.5f, 330), (1, 150)), Track.Of("🐝", Moves.Turn, (0, 0), (.3f, 12), (1, 0))],
            });
        }
        part.flyObj = scene.Add(new Node("flight") { With = { bee, part.flyAnimator } }.Fill());
        part.flyObj.Hide();
        return scene;
    }

    public Node V5()
    {
        var part = new C1_L02_V5();
        Tell(part,
            "One apple.", "Two apples.", "Three apples.", "Four apples.", "Five apples.",
            "One star.", "Two stars.", "Three stars.", "Four stars.", "Five stars.",
            "One girl and two boys!", "How many girls are there?", "How many boys are there?", "How many girls and boys?");
        var scene = Scene(part, new Backdrop(Place.Hills));
        foreach (var thing in new Sprite[] { "🍎", "⭐" })
            for (var i = 0; i < 5; i++) scene.Add(Big(thing, -640 + i * 320, 70, 280));
        scene.Add(Group("three friends", 0, 70, 1700, 600, Child(true, 0, 360), Child(false, -460, 360), Child(false, 460, 360)));
        scene.Add(Group("girls", 0, 70, 1700, 600, Enumerable.Range(0, 3).Select(i => Child(true, -720 + i * 240))));
        scene.Add(Group("boys", 0, 70, 1700, 600, Enumerable.Range(0, 4).Select(i => Child(false, i * 240))));
        scene.Add(Group("all", 0, 70, 1700, 600, Enumerable.Range(0, 6).Select(i => Child(i < 5, -700 + i * 280))));
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    /// <summary>A girl or a boy, with a light behind for the counting.</summary>
    static Node Child(bool girl, float x, float size = 220)
    {
        var light = Pill("light", 0, 0, size + 40, size + 40, Color.White);
        light.Hide();
        return Group(girl ? "girl" : "boy", x, 0, size, size, light, Pic(girl ? "👧" : "👦", 0, 0, size));
    }

    public Node V6()
    {
        var part = new C1_L02_V6();
        Tell(part, [.. numbers.Select(n => $"Pop all the balloons with number {n.ToLowerInvariant()}.")]);
        int[] written = [2, 2, 1, 4, 4, 4, 4, 3, 3, 3, 5, 5, 5, 5, 5];
        part._parent = Group("balloons", 0, 90, 1800, 760, written.Select((number, i) =>
            Balloons.Balloon(Balloons.Colours[i * 7 % 6], -760 + i * 4 % 15 % 8 * 217 + i * 4 % 15 / 8 * 108, i * 4 % 15 < 8 ? 170 : -130, part.ClickBalloon, i, $"{number}", 180)));
        return Scene(part, new Backdrop(Place.Party), part._parent, part.pin = Pin());
    }

    public Node V7()
    {
        var part = new C1_L02_V7();
        (Sprite Thing, string Line)[] things =
        [
            ("🍇", "Paint the grapes purple."), ("🍎", "Paint the apple red."), ("🍌", "Paint the banana yellow."), ("🍆", "Paint the eggplant purple."),
            ("🐳", "Paint the whale blue."), ("🐸", "Paint the frog green."), ("🍓", "Paint the strawberry red."), ("🥕", "Paint the carrot orange."),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        Color[] colours = [Color.Red, Color.Blue, Color.Orange, Color.Yellow, Color.Green, "#9B6BD6"];
        var scene = Scene(part, new Backdrop(Place.Paper));
        part.itemsTrans = [.. things.Select((thing, i) =>
        {
            scene.Add(Panel("card", -420 + i % 4 * 330, i < 4 ? 270 : -40, 290, 280, Color.White));
            var item = scene.Add(Tappable(thing.Thing, -420 + i % 4 * 330, i < 4 ? 270 : -40, 220, part.ClickItem, i));
            item.Get<Picture>()!.Color = Color.White.Fade(.2f);
            return item;
        })];
        part.colorsTrans = [.. colours.Select((colour, i) =>
        {
            var pot = scene.Add(Pill($"pot {i}", -820 + i % 2 * 160, 280 - i / 2 * 160, 140, 140, colour, WrongSign(110), new Button()));
            pot.Get<Shape>()!.Lip = 12;
            pot.Get<Button>()!.Clicked.Add(part.ClickColor, i);
            return pot;
        })];
        part.wrongSignTrans = scene.Add(WrongSign(170));
        part.brushTrans = scene.Add(Brush(colours));
        return scene;
    }

    static Node Brush(Color[] colours)
    {
        var brush = Group("brush", 0, 0, 150, 150, colours.Prepend(Color.White).Select(colour => Group("brush", 0, 0, 150, 150,
            new Node("bristles") { Position = new(-55, -55), Size = new(54, 54), With = { new Shape { Oval = true, Color = colour, Border = 4, BorderColor = Color.Ink, Touchable = false } } },
            Pic("🖌️", 0, 0, 150))));
        brush.Touchable = false;
        brush.Hide();
        return brush;
    }

    public Node V8()
    {
        var part = new C1_L02_V8();
        var scene = Scene(part);
        (Sprite Who, int Count)[] groups = [("👦", 1), ("👦", 2), ("👧", 3), ("👧", 4), ("🦆", 4), ("🐶", 2)];
        for (var i = 0; i < groups.Length; i++)
        {
            var (who, count) = groups[i];
            var card = scene.Add(QuizPicture(who, -560 + i % 3 * 560, i < 3 ? 235 : -55, 250, part.ClickItem, i));
            card.Size = new(500, 260);
            card[who.Name].Destroy();
            card["right"].Destroy();
            card.Add(RightMark(500, 260), 0);
            var size = Math.Min(200, 470f / count);
            for (var j = 0; j < count; j++) card.Add(Pic(who, (j - (count - 1) / 2f) * size, 0, size * .96f), 1);
        }
        scene.Add(part.wrongSign = WrongSign(180));
        part.problems =
        [
            Ask("Where are the four ducks?"), Ask("Where are the two dogs?"), Ask("Where are the three girls?"), Ask("Where are the four girls?"), Ask("Where are the two boys?"),
            Ask("Where is one boy?"), Ask("Find four and four."), Ask("Find all the girls."), Ask("Find two and two."), Ask("Find all the boys."),
        ];
        return WithCounter(scene, part);
    }
}
