namespace Kestova.Camps;

/// <summary>There are stripes behind the fence, and Fox is scared.</summary>
public sealed class C3_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Stripes and spots", "🦓");

    public override Place[] Places => [Place.Zoo, Place.Meadow, Place.Classroom, Place.Zoo, Place.Desert, Place.Park, Place.Jungle, Place.Zoo];

    public override string[] Hosts => ["fox", "pip", "owl", "rabbit", "bear", "panda", "pip", "fox"];

    static readonly Word[] words =
    [
        new("stripes", "stripes", "Black and white! These are stripes.", "A zebra has them. What are they?"),
        new("spots", "spots", "These are brown spots.", "They are brown and round. What are they?"),
        new("horn", "part of 🦏", "This is a horn. It's on the rhino's nose.", "What is on the rhino's nose?"),
        new("shell", "🐚", "I can hear the sea in a shell!", "Where can you hear the sea?"),
        new("fence", "fence", "This is a fence. Who is behind it?", "You can't see what is behind it. What is it?"),
    ];

    static Node Fence(float x, float width, float height = 420) => Group("fence", x, Kit.Ground + height / 2 - 30, width, height,
    [
        Flat("rail", 0, height * .2f, width, 40, "#A9704A", 12), Flat("rail", 0, -height * .25f, width, 40, "#A9704A", 12),
        .. SideBySide((int)(width / 92), 92).Select(at => Flat("board", at, 0, 78, height, "#D59C68", 30)),
    ]);

    static Node Zebra(float x, float y) => Group("zebra", x, y, 480, 480, Pic("🦓", 0, 0, 480), Pic("👒", -132, 248, 195));

    public Node V1() => Story(
        ([("pip", "Look, Fox! Who is behind the fence?"), ("fox", "I can see black and white stripes!")],
            Page(Place.Hills, Big("stripes", 420, 150, 240).Moves(640, 150, 1, 1.5f).Moves(330, 150, 2.6f, 1.5f), Fence(480, 920), Friend("pip", -640, Pose.Point), Friend("fox", -270, Pose.Think))),
        ([("fox", "Stripes! Is it a tiger? Help!"), ("pip", "Where is its head? I can't see it.")],
            Page(Place.Hills, Figure("stripes", 420, 150, 240), Fence(480, 920), Pic("🌳", -700, 0, 720), Friend("fox", -100, Pose.Cheer).Walks(-800, .8f).Does(Pose.Think, 2.4f), Friend("pip", -260, Pose.Think), Big("🐅", -60, 330, 230).Comes(1).Leaves(3.2f))),
        ([("fox", "Now I can see two ears! Tigers have ears!"), ("pip", "Rabbits have ears, too, Fox.")],
            Page(Place.Hills, Figure("🦓", 470, -210, 480).Moves(470, -135, .5f, 1.5f), Fence(480, 920), Pic("🌳", -700, 0, 720), Friend("fox", -800, Pose.Think), Friend("pip", -260, Pose.Point))),
        ([("fox", "Oh no! Here comes the head!"), ("🦓", "Hello! Do you like my new hat?")],
            Page(Place.Hills, Zebra(470, -150).Moves(470, 70, 1.6f, 1.6f).Sounds("fx:pop", 3), Fence(480, 920), Pic("🌳", -700, 0, 720), Friend("fox", -800, Pose.Cheer), Friend("pip", -260, Pose.Stand).Does(Pose.Cheer, 3.2f))),
        ([("pip", "Ha, ha! It's only Zebra!"), ("fox", "Me? I'm not scared! What a nice hat, Zebra!")],
            Page(Place.Hills, Zebra(470, -90), Fence(480, 920, 250), Friend("fox", -900).Walks(-130, 1.4f).Does(Pose.Wave, 3.4f), Friend("pip", -520, Pose.Cheer), Big("💛", 120, 330, 160).Comes(4))))
        .Speaks("🦓", with: "mei");

    public Node V2() => TellAndAsk(words);

    public Node V3() => WriteAlong(("z", "This is the letter z.", "Across, down, and across again."), ("z", "z, z, zebra! Now you.", "Across, down, and across again."), ("z", "z, z, zoo!", "Write z again."), ("Z", "And this is the big Z.", "Across, down, and across again."));

    public Node V4() => Dialogue(
        ("pip", "Zebra, where is your new hat?", "👒"), ("🦓", "It's on the fence.", "fence"),
        ("pip", "No, it isn't. Who has it?", "❓"), ("🐆", "I have it! And look, I have spots!", "spots"),
        ("🦓", "But it's my hat! I have stripes.", "stripes"), ("🐆", "Oh, I'm sorry, Zebra. Here you are.", "👒"),
        ("🦓", "Thank you! Do you want a hat, too?", "🎩"), ("🐆", "Yes, please! A hat with spots!", "spots"))
        .Speaks("🦓", with: "mei").Speaks("🐆", with: "jun");

    public Node V5() => FindSeveral(new TwoTapPart2(),
        [("zebra", "🦓"), ("snail", "🐌"), ("leopard", "🐆"), ("rhino", "🦏"), ("tiger", "🐅"), ("ladybird", "🐞"), ("turtle", "🐢"), ("goat", "🐐")],
        ("Find two animals with stripes.", "zebra,tiger"), ("Find two animals with spots.", "leopard,ladybird"), ("Find two animals with a shell.", "snail,turtle"), ("Find two animals with a horn.", "rhino,goat"),
        ("Find two very big cats!", "leopard,tiger"));

    public Node V6() => NameThem(words);

    public Node V7()
    {
        (string Name, Sprite Picture)[] animals = [("zebra", "🦓"), ("turtle", "🐢"), ("tiger", "🐅"), ("rhino", "🦏"), ("snail", "🐌"), ("leopard", "🐆")];
        (string Line, string Answer, string Wrong)[] puzzles =
        [
            ("Black and white stripes! Who is it?", "zebra", "No. Look! The stripes are black and white."),
            ("I can see a horn! Who is it?", "rhino", "No. Who has a horn on its nose?"),
            ("A green shell! Who is it?", "turtle", "No. The shell is green."),
            ("Orange, with black stripes! Who is it?", "tiger", "No. Who is orange and has stripes?"),
            ("Brown spots! Who is it?", "leopard", "No. Who has brown spots?"),
        ];
        const string now = "Now look through the hole in the fence! You can see only a little. Who is it?", praise = "Yes! You are right!";
        var part = new C3_L13_V7 { puzzle_direction_str = now, puzzle_direction_audio = Spoken(now), r_str = praise, r_audio = Spoken(puzzles.Select(_ => praise)) };
        var scene = part.Around([Fence(195, 1480, 560).At(195, 215), Pill("hole", 195, 230, 400, 400, "#7A4A2C", Pic("❓", 0, 0, 230)), Flat("ledge", 195, -72, 1480, 34, "#A9704A", 12), Friend("rabbit", -260, Pose.Think, .75f, -60), Friend("mouse", 640, Pose.Point, .95f, -60), Host()], [.. animals.Select((a, i) => (a.Name, a.Picture, -440f + i * 250, -215f, 225f))],
            ("Who has black and white stripes?", "zebra"), ("Who has a horn?", "rhino"), ("Who has a green shell?", "turtle"), ("Who has brown spots?", "leopard"),
            ("Who is orange, with black stripes?", "tiger"), ("Who has a shell and two long eyes?", "snail"), ("z, z! Who begins with Z?", "zebra"), ("t, t! It has stripes. Who is it?", "tiger"));
        part.problems = [.. part.problems, .. puzzles.Select(p => Ask(p.Line, p.Answer, p.Wrong))];
        part.puzzleList = [.. puzzles.Select(p => Later(scene.Add(Pill("hole", 195, 230, 400, 400, "#7A4A2C", new PopUp(), Pic($"part of {animals.First(a => a.Name == p.Answer).Picture.Name}", 0, 0, 345)))))];
        return On(Place.Jungle, scene);
    }

    public Node V8()
    {
        (Sprite Animal, string Line, bool IsSo, string Right, string Wrong)[] questions =
        [
            ("🦓", "Stripes! Is it a zebra?", true, "Yes! It's a zebra.", "Look! It is a zebra."),
            ("🐅", "Stripes! Is it a zebra?", false, "You are right. It's a tiger!", "No, it's orange. It's a tiger!"),
            ("🐆", "Spots! Is it a tiger?", false, "You are right. It's a leopard!", "No, a tiger has stripes."),
            ("🦏", "A horn! Is it a rhino?", true, "Yes! It has a horn on its nose.", "Look! It is a rhino."),
            ("🐢", "A shell! Is it a turtle?", true, "Yes! It's a green turtle.", "Look! It is a turtle."),
            ("🐌", "A shell! Is it a turtle?", false, "You are right. It's a snail!", "No, it's a snail."),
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
            r_answer_items = [.. questions.Select(q => new RA_Item { q_sprite = $"part of {q.Animal.Name}", r_sprite = q.Animal, right_Answer = q.Right, r_clip = Spoken(q.Right) })],
        };
        return WithCounter(On(Place.Zoo, Scene(part, Fence(195, 1480, 620).At(195, 160), Host(),
            Pill("hole", 195, 190, 490, 490, "#7A4A2C", Pill("light", 0, 0, 440, 440, "#D6F0FF"), new Node("seen") { With = { picture } }.Fill(36)),
            AnswerButton("yes", -75, -235, 420, 150, Color.Green, "👍").Calls(part.ButtonClick), AnswerButton("no", 465, -235, 420, 150, Color.Orange, "👎").Calls(part.ButtonClick))), part);
    }
}
