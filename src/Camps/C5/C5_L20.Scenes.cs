namespace Kestova.Camps;

/// <summary>The snowman has a carrot for a nose, but only until the morning.</summary>
public sealed class C5_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Snow day!", "⛄");

    public override Place[] Places => [Place.Snow, Place.Snow, Place.Mountains, Place.Snow, Place.Street, Place.Forest, Place.Playground, Place.Snow];

    public override string[] Hosts => ["fox", "mei", "panda", "jun", "pip", "bear", "rabbit", "fox"];

    static readonly Word[] words =
    [
        new("snowman", "⛄", "Let's make a snowman!", "Who has a carrot for a nose?"),
        new("snowflake", "❄️", "A snowflake falls on my nose.", "What falls from the sky in winter?"),
        new("sledge", "🛷", "We go down the hill on a sledge.", "We sit on it and go down the hill. What is it?"),
        new("ice", "🧊", "The ice is cold and hard.", "The water is very cold, and now it's hard. What is it?"),
        new("skis", "🎿", "I have two skis on my feet.", "They are long, and we have them on our feet. What are they?"),
    ];

    static readonly string[] pieces = ["big ball", "ball", "head", "eyes", "nose", "buttons", "left arm", "right arm", "scarf", "hat"];

    static Node Ball(string name, float x, float y, float size) => Group(name, x, y, size, size, new Shape { Oval = true, Bottom = "#AFCBEA", Touchable = false });

    /// <summary>A piece of a snowman who is 560 high and stands on 0.</summary>
    static Node Piece(string name)
    {
        static Node Dots(string name, params IEnumerable<(float X, float Y, float Size)> dots) => Group(name, 0, 0, 0, 0, dots.Select(d => Pill("stone", d.X, d.Y, d.Size, d.Size, "#39435C")));
        static Node Arm(string name, int side)
        {
            var arm = Group(name, side * 145, 290, 150, 100, new Form(side > 0 ? "M 6 78 L 132 22 M 92 39 L 98 8 M 92 39 L 128 54" : "M 144 78 L 18 22 M 58 39 L 52 8 M 58 39 L 22 54", "#8A5A3C") { Edge = 11, Open = true, Touchable = false });
            return arm;
        }
        return name switch
        {
            "big ball" => Ball(name, 0, 130, 280),
            "ball" => Ball(name, 0, 290, 205),
            "head" => Ball(name, 0, 415, 150),
            "eyes" => Dots(name, (-26, 436, 18), (26, 436, 18)),
            "nose" => Nose(),
            "buttons" => Dots(name, (0, 330, 20), (0, 285, 20), (0, 240, 20)),
            "left arm" => Arm(name, -1),
            "right arm" => Arm(name, 1),
            "scarf" => Group(name, 0, 350, 0, 0, Flat("round", 0, 0, 148, 40, "#E5484D", 20), Flat("end", 42, -44, 40, 96, "#C9363C", 14)),
            _ => Group(name, 0, 505, 0, 0, Flat("crown", 0, 22, 104, 84, "#35507F", 14), Flat("band", 0, -4, 104, 20, "#FFC93C", 2), Flat("brim", 0, -22, 164, 22, "#2A4169", 11)),
        };
    }

    static Node Nose() => Group("nose", 50, 410, 110, 44, new Form("M 12 22 Q 130 34 244 66 Q 120 92 12 84 Q -8 54 12 22 Z", "#FF9A3D") { Bottom = "#EE7420", Touchable = false });

    /// <summary>A snowman with these pieces. He stands on the ground.</summary>
    static Node Snowman(float x, params IEnumerable<Node> made) => Group("snowman", x, Kit.Ground, 0, 0, made);

    static IEnumerable<Node> All(bool hasNose = true) => pieces.Where(p => hasNose || p != "nose").Select(Piece);

    static Backdrop Snowing(Place place, Mood hour = Mood.Day) => new(place, Mood.Snow | hour);

    static Node Snowing(Node scene)
    {
        foreach (var place in scene.AllBelow<Backdrop>()) place.Mood |= Mood.Snow;
        return scene;
    }

    public Node V1() => Story(
        ([("fox", "Look! Everything is white. It's a snow day!"), ("rabbit", "Let's make a snowman!")],
            Page(Snowing(Place.LivingRoom), Friend("fox", -330, Pose.Point), Friend("rabbit", 1150, wears: "🧢").Walks(300, 1.5f).Does(Pose.Cheer, 4.2f))),
        ([("rabbit", "We need a very big ball. Push, Fox!"), ("fox", "And a small ball on top. Hop!")],
            Page(Snowing(Place.Snow), Friend("fox", -900, Pose.Point).Walks(-120, .4f), Small(Ball("ball", -640, Kit.Ground + 55, 300)).Moves(180, Kit.Ground + 140, .4f, 1.9f).Grows(3, .4f, 1.9f), Friend("rabbit", 640, Pose.Cheer), Ball("ball", 180, 700, 215).Moves(180, Kit.Ground + 355, 4, .7f).Sounds("fx:bounce", 4.6f))),
        ([("mei", "He has stones for eyes, and a hat on his head."), ("rabbit", "And he has a carrot for a nose. What a nice carrot!")],
            Page(Snowing(Place.Snow), Friend("mei", -620, Pose.Point), Snowman(0, pieces.Select((p, i) => i < 3 ? Piece(p) : Piece(p).Comes(p == "nose" ? 4.6f : .4f + i * .35f))), Friend("rabbit", 560, Pose.Stand).Does(Pose.Point, 4.4f))),
        ([("fox", "Good night, snowman! See you tomorrow."), ("rabbit", "Good night, carrot!")],
            Page(Snowing(Place.Snow, Mood.Night), Snowman(0, All()), Friend("fox", -480, Pose.Wave).Walks(-1300, 2.4f), Friend("rabbit", 640, Pose.Wave).Does(Pose.Think, 4).Walks(300, 4.6f))),
        ([("fox", "Good morning! Oh no! His nose is gone!"), ("mei", "Who was here in the night?")],
            Page(Snowing(Place.Snow), Snowman(100, All(false)), Friend("fox", -1200).Walks(-330).Does(Pose.Head, 2.2f), Friend("mei", 1200).Walks(560, .4f).Does(Pose.Think, 3.4f), Pic("🐾", 330, -330, 110), Pic("🐾", 800, -350, 110))),
        ([("fox", "Rabbit, where is the carrot?"), ("mei", "She says nothing. Her mouth is full!")],
            Page(Snowing(Place.Snow), Friend("fox", -680, Pose.Point), Friend("mei", -360, Pose.Stand).Does(Pose.Point, 2.4f), Snowman(715, All(false)), Friend("rabbit", 270, Pose.Mouth, 1.25f), Big("🌿", 460, -310, 120).Comes(3.6f))));

    static Node Small(Node ball)
    {
        ball.Zoom = .33f;
        return ball;
    }

    public Node V2() => Snowing(Tour("🐧", words));

    public Node V3() => Snowing(Dialogue(
        ("fox", "What do you have on your feet, Panda?", "❓"),
        ("panda", "These are my new skis. I'm very fast!", "🎿"),
        ("fox", "And can you stop, too?", "✋"),
        ("panda", "Stop? No, I can't. Why?", "🤔"),
        ("fox", "Because there is a snowman!", "⛄"),
        ("panda", "Oh! Now there is a snow panda.", "🐼")));

    public Node V4() => Snowing(FindAll(
    [
        new("snowflake", "❄️", "", "Find all the snowflakes."), new("sledge", "🛷", "", "Let's go down the hill! Find all the sledges."), new("snowman", "⛄", "", "Find all the snowmen."),
        new("skis", "🎿", "", "Find all the skis."), new("ice", "🧊", "", "Find all the ice. Brr, it's cold!"),
    ], Place.Snow));

    public Node V5() => Snowing(TellAndAsk(words));

    public Node V6() => Snowing(ReadTheCard(words));

    public Node V7() => Snowing(NameThem(words));

    // Every right answer gives the snowman one more piece.
    public Node V8()
    {
        var part = new C5_L02_V3
        {
            hasRightAfterRightAnswerInQuizItem = true,
            quizItemsList = [.. pieces.Select((piece, i) => Group($"snowman {i}", -742, Kit.Ground, 0, 0, [.. pieces.Take(i).Select(Piece), Later("right", Group("", 0, 0, 0, 0, Piece(piece), new Springy()))]))],
        };
        return Snowing(WithCounter(LookFirst.ThenTap(part, Place.Snow, [], [Board()], LookFirst.Cards(
            [("snowman", "⛄"), ("snowflake", "❄️"), ("sledge", "🛷"), ("ice", "🧊"), ("skis", "🎿"), ("carrot", "🥕"), ("hat", "🎩"), ("scarf", "🧣")]),
            Ask("Let's make a snowman! Find the snowman.", "snowman"), Ask("It's very small and white, and it falls from the sky.", "snowflake"), Ask("We sit on it and go down the hill.", "sledge"), Ask("The water is very cold, and now it's hard. What is it?", "ice"),
            Ask("The snowman has it for a nose.", "carrot"), Ask("They are long, and we have them on our feet.", "skis"), Ask("Let's go down the hill on a sledge!", "sledge"), Ask("Who has a carrot for a nose?", "snowman"), Ask("It's cold! What do we need for our neck?", "scarf"), Ask("The snowman has it on his head.", "hat")), part));
    }
}
