using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>There are stripes behind the fence, and Fox is scared.</summary>
public sealed class C3_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stripes and spots", "🦓");

    public override Place[] Places => [Place.Zoo, Place.Meadow, Place.Classroom, Place.Zoo, Place.Meadow, Place.Park, Place.Jungle, Place.Zoo];

    public override string[] Hosts => ["fox", "pip", "owl", "rabbit", "bear", "panda", "pip", "fox"];

    static readonly Word[] words =
    [
        new("stripes", "stripes", "Black and white! These are stripes.", "A zebra has them. What are they?"),
        new("spots", "spots", "These are brown spots.", "They are brown and round. What are they?"),
        new("horn", "rhino's horn", "This is a horn. It's on the rhino's nose.", "Careful! It's hard, and it's on a head."),
        new("shell", "🐚", "I can hear the sea in a shell!", "It's a house, and the snail carries it."),
        new("fence", "fence", "This is a fence. Who is behind it?", "You can't see what is behind it. What is it?"),
    ];

    static Node Fence(float x, float width, float height = 420) => Group("fence", x, Ground + height / 2 - 30, width, height,
    [
        Flat("rail", 0, height * .2f, width, 40, "#A9704A", 12),
        Flat("rail", 0, -height * .25f, width, 40, "#A9704A", 12),
        .. SideBySide((int)(width / 92), 92).Select(at => Flat("board", at, 0, 78, height, "#D59C68", 30)),
    ]);

    static Node Zebra(float x, float y) => Group("zebra", x, y, 480, 480, Pic("🦓", 0, 0, 480), Pic("striped-hat", -96, 238, 195));

    public Node V1() => Story(
        ([("pip", "Look, Fox! Who is behind the fence?"), ("fox surprised", "I can see black and white stripes!")],
            Page(Place.Hills,
                Pic("zebra's back", 420, -230, 440).Moves(420, 130, .3f, .6f).Moves(640, 130, 1.3f, 1.5f).Moves(330, 130, 2.9f, 1.5f),
                Fence(480, 920),
                Friend("pip", -640, Pose.Point),
                Friend("fox", -270, Pose.Think))),
        ([("fox scared", "Stripes! Is it a tiger? Help!"), ("pip", "Where is its head? I can't see it.")],
            Page(Place.Hills,
                Pic("zebra's back", 330, 130, 440).Moves(600, 130, 1, 2).Moves(420, 130, 3.4f, 1.2f),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -100).Feels(Feeling.Scared).Does(Pose.Run, .8f).Walks(-770, .8f).Does(Pose.Eyes, 2.4f),
                Friend("pip", -260, Pose.Think),
                Big("🐅", -60, 330, 230).Comes(1).Leaves(3.2f))),
        ([("fox scared", "Now I can see two ears! Tigers have ears!"), ("pip", "Rabbits have ears, too, Fox.")],
            Page(Place.Hills,
                Pic("zebra's ears", 400, -140, 260).Moves(400, 95, .5f, 1).Turns(8, 2, .3f).Turns(-8, 2.5f, .3f).Turns(0, 3, .3f),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -770).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -260, Pose.Ears).Does(Pose.Point, 3.4f))),
        ([("fox scared", "Oh no! Here comes the head!"), ("🦓", "Hello! Do you like my new hat?")],
            Page(Place.Hills,
                Zebra(470, -150).Moves(470, 70, 1.6f, 1.6f).Sounds("fx:pop", 3),
                Fence(480, 920),
                Pic("🌳", -700, 0, 720),
                Friend("fox", -770, Pose.Eyes).Feels(Feeling.Scared),
                Friend("pip", -260, Pose.Stand).Does(Pose.Cheer, 3.2f))),
        ([("pip laughs", "Ha, ha! It's only Zebra!"), ("fox shy", "Me? I'm not scared! What a nice hat, Zebra!")],
            Page(Place.Hills,
                Zebra(470, -90),
                Fence(480, 920, 250),
                Friend("fox", -900).Walks(-130, 1.4f).Does(Pose.Wave, 3.4f),
                Friend("pip", -520, Pose.Cheer),
                Big("💛", 120, 330, 160).Comes(4))))
        .Speaks("🦓", with: "mei");

    public Node V2() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Meadow, Pic("🦓", 70, -110, 560)),
        Page(Place.Meadow, Pic("🐆", 70, -110, 560)),
        Page(Place.Meadow, Pic("🦏", 70, -110, 560), Pic("✨", -170, 60, 170).Comes(.8f).Leaves(1.6f)),
        Page(Place.Beach, Pic("🐚", 210, -170, 350), Friend("mouse", -60, Pose.Listen, .85f).Feels(Feeling.Surprised)),
        Page(Place.Meadow, Pic("🐇", 60, -210, 300).Moves(60, 30, .5f, .4f), Fence(65, 620, 330)));

    public Node V3() => WriteAlong(
        ("z", "This is the letter z.", "Across, down, and across again."),
        ("z", "z, z, zebra! Now you.", "Across, down, and across again."),
        ("z", "z, z, zoo!", "Write z again."),
        ("Z", "And this is the big Z.", "Across, down, and across again."));

    // From the beginning somebody with spotted ears runs to and fro behind the fence.
    public Node V4()
    {
        var talk = Dialogue(
            ("pip think at -740", "Zebra, where is your new hat?", "🦓 at -270 size 1.25, 🐆 at 590 900 size 1.2"),
            ("🦓 right", "It's on the fence.", "pip points"),
            ("pip surprised points", "No, it isn't. Who has it?", "🦓 right"),
            ("🐆 at 590 -345 wears striped-hat", "I have it! And look, I have spots!", "pip surprised"),
            ("🦓 right", "But it's my hat! I have stripes.", "💢 at 20 330 size .5, pip worried"),
            ("🐆 without striped-hat", "Oh, I'm sorry, Zebra. Here you are.", "💢 goes, striped-hat at 180 -130, pip happy"),
            ("🦓 right wears striped-hat", "Thank you! Do you want a hat, too?", "striped-hat goes, pip claps"),
            ("🐆 wears spotted-hat", "Yes, please! A hat with spots!", "pip happy paints at 120, spot on the nose at 120 20 size .2"))
            .Speaks("🦓", with: "mei").Speaks("🐆", with: "jun")
            .Behind(Fence(0, 1920, 330));
        foreach (var page in talk.Children.Take(3))
            page.Fill().Add(Figure("hat with ears", 640, 40, 230).Moves(160, 40, .3f, 1.3f).Moves(640, 40, 1.9f, 1.3f).Moves(330, 40, 3.5f, 1));
        return talk;
    }

    // All are at the water. Who is found shows what is asked for.
    public Node V5() => new TwoTapPart2().LooksFor(Place.Hills,
        [
            Pic("🌳", 820, 130, 560),
            Scenic.Oval(130, -160, 900, 190, "#8ED8FF", "#4BA6EA"),
            Host(),
        ],
        [
            Playing("zebra", "🦓",
                -330, 60, 330,
                zebra => zebra.Bobs(0, 70, 0).Bobs(0, 70, .7f)),
            Playing("rhino", "🦏",
                70, 50, 340,
                rhino => rhino.Turns(14, 0, .3f).Moves(-30, 50, .3f, .3f).Moves(70, 50, .8f, .4f).Turns(0, .8f, .3f)),
            Playing("goat", "🐐",
                450, 70, 300,
                goat => goat.Turns(14, 0, .3f).Moves(380, 70, .3f, .3f).Moves(450, 70, .8f, .4f).Turns(0, .8f, .3f)),
            Playing("ladybird", "🐞",
                800, 230, 200,
                ladybird => ladybird.Moves(690, 400, 0, .6f).Moves(800, 230, .8f, .6f)),
            Playing("tiger", "🐅",
                -370, -215, 330,
                tiger => tiger.Grows(1.2f, 0, .3f).Grows(1, 1, .3f)),
            Playing("turtle", "🐢",
                0, -240, 240,
                turtle => turtle.Turns(180, 0, .5f).Turns(360, 1, .4f)),
            Playing("snail", "🐌",
                300, -260, 220,
                snail => snail.Moves(250, -260, 0, 2)),
            Playing("leopard", "🐆",
                660, -215, 340,
                leopard => leopard.Bobs(0, 110, .1f, .4f)),
        ],
        ("Find two animals with stripes.", "zebra,tiger"),
        ("Find two animals with spots.", "leopard,ladybird"),
        ("Find two animals with a shell.", "snail,turtle"),
        ("Find two animals with a horn.", "rhino,goat"),
        ("Find two very big cats!", "leopard,tiger"));

    // The pictures hang on a long fence.
    public Node V6()
    {
        var scene = NameThem(words, housed: false);
        scene.Add(Fence(0, 1920, 700)).Index = 0;
        // Below the camp's label.
        scene["places"].Position -= new Vector2(0, 65);
        return scene;
    }

    public Node V7()
    {
        (string Line, string Answer, string Wrong)[] puzzles =
        [
            ("Black and white stripes! Who is it?", "zebra", "No. Look! The stripes are black and white."),
            ("I can see a horn! Who is it?", "rhino", "No. Who has a horn on its nose?"),
            ("A green shell! Who is it?", "turtle", "No. The shell is green."),
            ("Orange, with black stripes! Who is it?", "tiger", "No. Who is orange and has stripes?"),
            ("Brown spots! Who is it?", "leopard", "No. Who has brown spots?"),
        ];
        const string now = "Look through the hole in the fence! Who is it?", praise = "Yes! You are right!";
        var part = new C3_L13_V7
        {
            puzzle_direction_str = now,
            puzzle_direction_audio = Spoken(now),
            r_str = praise,
            r_audio = Spoken(puzzles.Select(_ => praise)),
        };
        static Node Hops(string name, Sprite animal, float x, float y, float size) =>
            Playing(name, animal, x, y, size, who => who.Bobs(0, 60, 0).Bobs(0, 60, .7f));
        var scene = part.LooksFor(Place.Jungle,
            [
                Fence(195, 1480, 560).At(195, 215),
                Pill("hole", 195, 230, 400, 400, "#7A4A2C", Pic("❓", 0, 0, 230)),
                Flat("ledge", 195, -72, 1480, 34, "#A9704A", 12),
                Host(),
            ],
            [
                Hops("turtle", "🐢", -260, 30, 260),
                Hops("snail", "🐌", 680, 50, 270),
                Hops("zebra", "🦓", -350, -215, 310),
                Hops("tiger", "🐅", 20, -225, 310),
                Hops("rhino", "🦏", 390, -225, 320),
                Hops("leopard", "🐆", 770, -225, 310),
            ],
            ("Who has black and white stripes?", "zebra"),
            ("Who has a horn?", "rhino"),
            ("Who has a green shell?", "turtle"),
            ("Who has brown spots?", "leopard"),
            ("Who is orange, with black stripes?", "tiger"),
            ("Who has a shell and two long eyes?", "snail"),
            ("z, z! Who begins with Z?", "zebra"),
            ("t, t! It has stripes. Who is it?", "tiger"));
        part.problems = [.. part.problems, .. puzzles.Select(p => Ask(p.Line, p.Answer, p.Wrong))];
        part.puzzleList = [.. puzzles.Select(p => Later(scene.Add(Pill("hole",
            195, 230, 400, 400, "#7A4A2C",
            new PopUp(),
            Pic($"part of {part.cardTransList.First(c => c.Name == p.Answer).AllBelow<Picture>().First().Sprite!.Name}", 0, 0, 345)))))];
        return scene;
    }

    public Node V8()
    {
        (Sprite Animal, string Line, bool IsSo, string Right, string Wrong)[] questions =
        [
            ("🦓", "Black and white stripes! Is it a zebra?", true, "Yes! It's a zebra.", "Look! It is a zebra."),
            ("🐅", "Orange stripes! Is it a zebra?", false, "You are right. It's a tiger!", "No, it's orange. It's a tiger!"),
            ("🐆", "Spots! Is it a tiger?", false, "You are right. It's a leopard!", "No, a tiger has stripes."),
            ("🦏", "A horn! Is it a rhino?", true, "Yes! It has a horn on its nose.", "Look! It is a rhino."),
            ("🐢", "A green shell! Is it a turtle?", true, "Yes! It's a green turtle.", "Look! It is a turtle."),
            ("🐌", "A brown shell! Is it a turtle?", false, "You are right. It's a snail!", "No, it's a snail."),
            ("🐘", "A long nose! Is it a zebra?", false, "You are right. It's an elephant!", "No, it's an elephant."),
            ("🐄", "Black and white! Is it a cow?", true, "Yes! Moo! It's a cow.", "Look! It is a cow."),
            ("🐐", "A horn! Is it a snail?", false, "You are right. It's a goat!", "No, it's a goat."),
            ("🦒", "Brown spots! Is it a giraffe?", true, "Yes! It has a long neck, too.", "Look! It is a giraffe."),
        ];
        var picture = new Picture { Touchable = false };
        var part = new C3_L13_V8
        {
            img = picture,
            problems = [.. questions.Select(q => Ask(q.Line, q.IsSo ? "yes" : "no", q.Wrong))],
            r_answer_items = [.. questions.Select(q => new RA_Item
            {
                q_sprite = $"part of {q.Animal.Name}",
                r_sprite = q.Animal,
                right_Answer = q.Right,
                r_clip = Spoken(q.Right),
            })],
        };
        const float x = 240;
        var quiz = WithCounter(On(Place.Zoo, Scene(part,
            Fence(x, 1390, 620).At(x, 160),
            Host(),
            Pill("hole", x, 190, 490, 490, "#7A4A2C", Pill("light", 0, 0, 440, 440, "#D6F0FF"), new Node("seen") { With = { picture } }.Fill(36)),
            AnswerButton("yes", x - 260, -235, 420, 150, Color.Green, "👍").Calls(part.ButtonClick),
            AnswerButton("no", x + 260, -235, 420, 150, Color.Orange, "👎").Calls(part.ButtonClick))), part, Grows.Cake)
            .Ends("pip", "Stripes or spots? Cake for everybody!");
        // Its icing has stripes, and its sugar is spots.
        var cake = quiz.Below<Growing>()!.Node;
        foreach (var (answer, y, stripes, colour) in new (int, float, int, Color)[]
        {
            (2, 188, 9, "#FFFFFF"),
            (4, 284, 7, "#39435C"),
            (6, 372, 5, "#39435C"),
        })
            cake.Add(Group("stripes", 0,
                y, 0, 0,
                SideBySide(stripes, 28).Select(at => Scenic.Box(at, 0, 11, 32, 5, colour).Turned(14))).With(answer));
        (float X, float Y)[] spots = [(-96, 118), (-40, 96), (18, 122), (70, 94), (106, 128), (-66, 226), (0, 218), (62, 232)];
        cake.Add(Group("spots", 0, 0, 0, 0, spots.Select(spot => Scenic.Oval(spot.X, spot.Y, 30, 26, "#8A5A3C"))).With(8));
        return quiz;
    }

    [ModuleInitializer]
    internal static void PaintHats()
    {
        Sprite.Paint("striped-hat", 512, () => Group("", 0, 0, 500, 500,
            [Pic("👒", 0, 0, 500), .. SideBySide(5, 44).Select(x => Scenic.Box(x - 4, -2, 18, 92, 9, "#39435C"))]));
        Sprite.Paint("spotted-hat", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -70, 480, 170, "#FFFFFF", "#E3EAF3"),
            Scenic.Box(0, 50, 270, 230, 110, "#FFFFFF", "#EEF2F8"),
            Scenic.Oval(-70, 90, 62, 56, "#8A5A3C"),
            Scenic.Oval(30, 40, 70, 62, "#8A5A3C"),
            Scenic.Oval(78, 122, 44, 40, "#8A5A3C"),
            Scenic.Oval(-60, -8, 44, 40, "#8A5A3C"),
            Scenic.Oval(-160, -80, 60, 42, "#8A5A3C"),
            Scenic.Oval(150, -84, 60, 42, "#8A5A3C")));
        // All that is seen of her above a fence.
        Sprite.Paint("zebra's back", 512, canvas =>
        {
            Drawn.Line(canvas, "M 452 300 Q 500 230 474 130", "#C9CFDC", 22);
            Drawn.Line(canvas, "M 474 130 L 466 78", "#39435C", 44);
            Drawn.Fill(canvas, "M 16 512 Q 20 268 130 236 Q 250 262 372 232 Q 492 262 496 512 Z", "#FFFFFF", "#CBD2E0");
            Drawn.Line(canvas, "M 62 330 Q 92 410 76 500 M 140 252 Q 172 370 150 500 M 224 262 Q 248 380 232 500", "#39435C", 30);
            Drawn.Line(canvas, "M 306 256 Q 326 380 310 500 M 382 250 Q 396 380 384 500 M 450 322 Q 458 410 450 500", "#39435C", 30);
        });
        Sprite.Paint("zebra's ears", 512, canvas =>
        {
            foreach (var x in new[] { 130, 382 })
            {
                Drawn.Fill(canvas, $"M {x - 78} 512 Q {x - 118} 190 {x} 40 Q {x + 118} 190 {x + 78} 512 Z", "#FFFFFF", "#CBD2E0");
                Drawn.Fill(canvas, $"M {x - 44} 512 Q {x - 66} 260 {x} 140 Q {x + 66} 260 {x + 44} 512 Z", "#FFC3CF", "#F59AB0");
                Drawn.Line(canvas, $"M {x - 40} 130 Q {x} 74 {x + 40} 130", "#39435C", 40);
            }
            Drawn.Line(canvas, "M 226 500 L 214 330 M 256 500 V 290 M 286 500 L 298 330", "#39435C", 36);
        });
        // It grows out of a grey nose.
        Sprite.Paint("rhino's horn", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(10, -170, 440, 170, "#B9B4C6", "#8E889E"),
            Scenic.Cut("M -130 150 Q -150 -70 90 -235 Q 50 -60 120 150 Q 0 200 -130 150 Z", 14, "#FFF3D6", "#D9BE8C"),
            Scenic.Stroke("M -108 90 Q 0 130 98 90 M -96 24 Q 0 60 74 22 M -66 -46 Q 0 -16 58 -48", 10, "#C9A86E")));
        Sprite.Paint("spot on the nose", 128, () => Group("", 0, 0, 500, 500, Scenic.Oval(0, 0, 420, 380, "#8A5A3C")));
        Sprite.Paint("hat with ears", 512, () => Group("", 0, 0, 500, 500, Ear(-130), Ear(130), Pic("striped-hat", 0, 70, 360)));

        static Node Ear(float x) => Group("ear", x, -110, 0, 0,
            Scenic.Oval(0, 0, 150, 170, "#FFB02E", "#F59A1B"),
            Scenic.Oval(0, -20, 84, 100, "#FFE2B0"),
            Scenic.Oval(-42, 52, 34, 28, "#7A4A2C"),
            Scenic.Oval(40, 56, 28, 24, "#7A4A2C"));
    }
}
