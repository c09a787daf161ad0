using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Whatever Fox draws with his magic chalk comes true: first of all Uncle's red nose.</summary>
public sealed partial class C5_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("She has curly hair", "👩‍🦱");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.LivingRoom,
        Place.Street,
        Place.Classroom,
        Place.Shop,
        Place.Theatre,
        Place.Park,
        Place.Park,
    ];

    public override string[] Hosts => ["fox", "mei", "jun", "owl"];

    public override Word[] Words =>
    [
        new("curly hair", "👩🏻‍🦱", "The wind can't comb her curly hair.", "Whose hair goes round and round?"),
        new("red hair", "👩🏻‍🦰", "Her red hair shines like autumn leaves.", "Who has hair like a fox?"),
        new("blond hair", "👱🏻‍♀️", "Her blond hair is yellow, like corn.", "Whose hair is like the sun?"),
        new("white hair", "👩🏻‍🦳", "Her white hair is soft, like snow.", "Whose hair looks like a cloud?"),
        new("beard", "🧔🏻‍♂️", "His beard keeps his chin warm.", "Who needs no scarf for his chin?"),
        new("moustache", "moustache", "Oh! His moustache likes soup, too.", "Who has a little brush under his nose?"),
    ];

    public override Phrase[] Phrases => ["He has a beard.", "Who has red hair?"];

    public override Phrase[] Tale => ["Fox draws Uncle on the board, with glasses, a beard and a clown's nose.", "Then Uncle comes in and laughs."];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("clean paper", () => [Flat("edge", 0, 0, 480, 500, "#8FA0BC", 20), Flat("paper", 0, 0, 450, 480, Color.White, 10)]);
        Sprite.Paint("magic chalk", () => [Box(0, 0, 120, 430, 40, "#FFF6D6", "#FFC93C").Turned(-30), Pic("✨", 120, 200, 230), Pic("✨", -150, -120, 150)]);
        Sprite.Paint("fox's tail", () =>
        [
            Stroke("M 0 0 C 160 60 330 0 260 -190", 150, "#F58A3C", "#DE6A22").At(-160, -120),
            Stroke("M 0 0 C 20 -40 20 -70 6 -110", 130, Color.White, "#F1E4DC").At(92, 20),
        ]);
        // People's hair for any head: "lent/curly woman/#E0703A".
        Sprite.Paint("lent", 512, (canvas, look) =>
        {
            Color colour = look[1];
            const float gray = 130;
            using var dye = SKColorFilter.CreateColorMatrix([colour.R / gray, 0, 0, 0, 0, 0, colour.G / gray, 0, 0, 0, 0, 0, colour.B / gray, 0, 0, 0, 0, 0, 1, 0]);
            using var ink = new SKPaint { ColorFilter = dye };
            ((Sprite)$"hair of a {look[0]}").Paint(canvas, new(0, 0, 512, 512), ink);
        });
    }

    public Node V4()
    {
        const float size = 740, x = 130, y = 10;
        (string Name, Sprite Thing, string Line)[] pieces =
        [
            ("paper", "clean paper", "Let's draw a clown! First we need a clean sheet of paper."),
            ("face", "piece: face", "He has a big round face."),
            ("eyes", "👀", "Give him two eyes."),
            ("nose", "piece: nose", "A clown has a red nose."),
            ("mouth", "piece: mouth", "And he has a very big mouth."),
            ("ears", "👂", "He can't hear us! Where are his ears?"),
            ("hair", "piece: hair", "He has curly red hair."),
            ("moustache", "piece: moustache", "And he has a black moustache."),
            ("shirt", "piece: shirt", "Now his clothes! He has a yellow shirt."),
            ("trousers", "piece: trousers", "He has blue trousers."),
            ("red shoe", "piece: red shoe", "One shoe is red."),
            ("green shoe", "piece: green shoe", "And the other shoe is green!"),
            ("bow tie", "piece: bow tie", "He has a purple bow tie."),
            ("hat", "piece: hat", "His hat is very small."),
            ("balloon", "piece: balloon", "And he has a balloon for you."),
            ("sponge", "🧽", "Oh no! Uncle is coming! Quick, wipe the board!"),
        ];
        const int clothes = 8, sponge = 15;
        var part = new C5_L11_V4 { intersectionNo = clothes, wrongSign = WrongSign(150) };
        part.problems = [.. pieces.Select((p, i) => Ask(p.Line, $"{i},{(i == sponge ? 9 : Math.Min(i, clothes))}"))];

        Node Sheet() => Group("sheet", 0, 0, size, size, new Shape { Color = Color.White, Bottom = "#F3F6FA", Radius = 28, Touchable = false });
        Node Spot(int number, params IEnumerable<Node> with) => Group($"place {number}", x, y, size, size,
        [
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = number },
            .. with,
        ]);
        Node Layer(string name) => Pic($"clown's {name}", 0, 0, size);
        Node Piece(string name) => Layer(name).Add(new Springy()).Node;

        // The face lies on a sheet of its own, and the first one can go.
        part.slotItemsList =
        [
            Spot(0, Later("right", AsOne(Sheet()))), Later(Spot(1, Sheet(), Later("right", Piece("face")))),
            .. pieces[2..clothes].Select((p, i) => Spot(i + 2, Later("right", Piece(p.Name)))), Spot(8), Spot(9),
        ];
        part.slotItemsListForSecondPanel = [.. pieces[clothes..sponge].Select(p => Later(Group(p.Name, x, y, size, size, Piece(p.Name))))];
        Node Tray(params int[] numbers) => part.Tray([.. numbers.Select(i => (i, pieces[i].Thing))]);
        part.firstPanel = Group("the face", 0, 0, 0, 0,
        [
            Pic("place for paper", x, y, size),
            .. part.slotItemsList[..clothes],
            Tray(3, 0, 6, 2, 7, 1, 4, 5),
        ]);

        var fox = Friend("fox", 715, Pose.Point, .85f);
        var whole = Pic("clown on paper", x, y, size);
        whole.Get<Picture>()!.Enabled = false;
        part.objBody = Group("body", x, y, size, size, Sheet(), Layer("body"));
        part.objHead = Pic("clown's head", x, y, size);
        part.objPaper = Group("pins", x, y, 0, 0, Flat("screw", -340, 340, 28, 28, "#9AA7BD", 14), Flat("screw", 340, 340, 28, 28, "#9AA7BD", 14));
        part.objWipe = Later(Group("somebody comes", 0, 0, 0, 0, part.slotItemsList[9], new Instead { of = fox }, Friend("fox", -390, Pose.Ears, .6f).Feels(Feeling.Scared), Uncle.Stands(1250, size: .9f).WithGlasses().Walks(750)));
        part.secondPanel = Later(Group("the clothes", 0, 0, 0, 0,
        [
            whole,
            part.objBody,
            part.objHead,
            .. part.slotItemsListForSecondPanel,
            part.slotItemsList[8],
            part.objPaper,
            part.objWipe,
            Tray(11, 8, 14, 15, 10, 9, 13, 12),
        ]));
        part.animWipe = Later(Group("wiping", x, y, 0, 0,
            // The paper is wiped clean, but whatever this chalk has drawn is there.
            Sheet().Leaves(.8f),
            Group("clown", 0, 0, 0, 0, [Layer("body"), Pic("clown's head", 0, 0, size), .. pieces[clothes..sponge].Select(p => Layer(p.Name))]).Bobs(0, 60, .3f, .3f),
            Big("🫧", -180, 160, 260).Comes(.3f),
            Big("🫧", 190, -120, 280).Comes(.6f),
            Pic("🧽", -260, 230, 260)
                .Moves(260, 200, 0, .22f)
                .Moves(-260, 60, .22f, .22f)
                .Moves(260, 0, .44f, .22f)
                .Moves(-260, -140, .66f, .22f)
                .Moves(260, -220, .88f, .22f)
                .Sounds("fx:whoosh", 0)));
        return On(Place.Classroom,
            Scene(part,
                Blackboard("", 50, y, 1120, size + 60),
                part.firstPanel, part.secondPanel, part.animWipe,
                fox,
                part.wrongSign, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }
}
