namespace Kestova.Camps;

/// <summary>Fox has the window seat, until the train goes through a tunnel.</summary>
public sealed class C3_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The train trip", "🚞");

    public override Place[] Places => [Place.Station, Place.Hills, Place.River, Place.Mountains, Place.Station, Place.Cave, Place.Mountains, Place.Hills];

    public override string[] Hosts => ["fox", "pip", "bear", "fox", "panda", "pip", "mouse", "fox"];

    static readonly Word[] words =
    [
        new("ticket", "🎫", "Here is my ticket!", "Where is my ticket?"),
        new("seat", "💺", "This is my seat.", "Where is my seat?"),
        new("village", "🏘️", "I can see a village.", "Where is the village?"),
        new("tunnel", "tunnel", "Oh! It's dark in the tunnel.", "Where is the tunnel?"),
        new("mountain", "⛰️", "I can see a mountain. It's so high!", "Where is the mountain?"),
    ];

    /// <summary>Inside a train: what is outside goes past the window, and two seats stand before it, the right one at the window.</summary>
    static Node Carriage(Backdrop outside, IEnumerable<Node> passing, params IEnumerable<IPiece?> inside) => Page(outside,
    [
        .. passing,
        Flat("side", -890, 150, 240, 1400, "#FFE7BE", 0),
        Group("wall", 330, 150, 2300, 1400, new Shape { Color = Color.Clear, Border = 480, BorderColor = "#FFE7BE", Touchable = false }),
        Group("frame", 330, 150, 1400, 500, new Shape { Color = Color.Clear, Border = 34, BorderColor = "#E0685A", Radius = 60, Touchable = false }),
        Group("floor", 0, -470, 1920, 180, new Shape { Color = "#C98E5C", Bottom = "#A9704A", Touchable = false }),
        Seat(-430), Seat(330),
        .. inside,
    ]);

    static Node Seat(float x) => Group("seat", x, -215, 460, 430,
        Flat("back", 0, 40, 420, 330, "#4FA3FF"), Flat("cushion", 0, -125, 460, 130, "#2F7FD6"));

    static Node Sitting(string who, float x, Pose pose = Pose.Sit) => Friend(who, x, pose, .95f, -330);

    // Goes past the window again and again.
    static Node Passing(Sprite thing, float y, float size, float at = 0) => Figure(thing, 1300, y, size).Moves(-700, y, at, 5);

    public Node V1() => Story(
        ([("fox", "Here are our tickets, Pip!"), ("pip", "Come on, Fox! The train is here!")],
            Page(Place.Station, Friend("fox", -900, holds: "🎫").Walks(-260), Friend("pip", 420, Pose.Wave).Does(Pose.Cheer, 2.5f))),
        ([("pip", "Where is my seat?"), ("fox", "Here! And this is my seat. I can look out of the window!")],
            Carriage(new(Place.Station), [], Sitting("fox", 330), Friend("pip", -1150).Walks(-800).Does(Pose.Think, 1), Big("❓", -640, 250, 170).Comes(1))),
        ([("fox", "I can see a mountain! I can see a village, too!"), ("pip", "I can't see it! You are too big, Fox!")],
            Carriage(new(Place.Hills), [Passing("⛰️", 110, 400), Passing("🏘️", 50, 290, 2.2f)], Sitting("fox", 330), Sitting("pip", -430))),
        ([("fox", "Oh! A tunnel! It's dark!"), ("pip", "Hee, hee, hee!")],
            Group("page", 0, 0, World.Width, World.Height, new Shape { Color = "#10162B", Touchable = false },
                Eyes(330, 60).Moves(-430, 60, 3, 1.6f), Eyes(-430, -20).Moves(330, -20, 3, 1.6f).Sounds("fx:whoosh", 3))),
        ([("pip", "Now I can see the river!"), ("fox", "Hey! Where is my seat?")],
            Carriage(new(Place.River), [Passing("🌲", 130, 300), Flat("river", 330, -40, 1500, 150, "#58BFFF", 0), Passing("⛵", 50, 250, 2)], Sitting("pip", 330), Friend("fox", -430, Pose.Think, .95f))),
        ([("pip", "Come here, Fox! It's a big window."), ("fox", "You are right. We can look out together!")],
            Carriage(new(Place.Mountains), [Passing("🚡", 230, 200), Passing("🐄", 0, 190, 2)], Sitting("pip", 160), Friend("fox", -430, Pose.Stand, .95f).Walks(590, .5f).Does(Pose.Cheer, 3), Big("💛", 375, 330, 150).Comes(3.4f))));

    static Node Eyes(float x, float y) => Group("eyes", x, y, 300, 170, Pic("👀", 0, 0, 260));

    public Node V2() => Tour("🚂", words);

    public Node V3() => Tracing(
        ("r", new("river", "river", "r, r, river!", "")), ("r", new("road", "🛣️", "r, r, road!", "")), ("R", new("robot", "🤖", "r, r, robot!", "")));

    public Node V4()
    {
        string[] seen = ["river", "cow", "village", "bridge", "mountain", "boat", "tunnel", "horse"];
        Sprite[] pictures = ["river", "🐄", "🏘️", "🌉", "⛰️", "⛵", "tunnel", "🐎"];
        return FindSeveral(new C3_L09_V4(), [.. seen.Zip(pictures)],
            ("Look out of the window! I can see a cow. Tick it!", "cow"), ("Now I can see a mountain.", "mountain"), ("There are many houses! It's a village.", "village"), ("Look! A horse! It can run fast.", "horse"),
            ("I can see a boat.", "boat"), ("The boat is on the river. Tick the river!", "river"), ("We go over a bridge.", "bridge"), ("And what comes now? It's a dark tunnel!", "tunnel"))
            .Replies("r, r, river!", "Moo! Hello, cow!", "What a nice village!", "Up we go, over the bridge!", "The mountain is so high!", "Bye-bye, boat!", "Oh! It's dark!", "Run, horse, run!");
    }

    public Node V5() => Dialogue(
        ("bear", "Good morning! Tickets, please!", "🎫"), ("panda", "Here is my ticket.", "🎫"),
        ("bear", "Thank you. And where is your ticket, Mouse?", "❓"), ("mouse", "Oh no! I can't find it!", "😱"),
        ("panda", "Is it under your seat?", "💺"), ("mouse", "No, it isn't. Is it in my bag?", "🎒"),
        ("panda", "Mouse! You are on your ticket!", "🐭"), ("bear", "Ha, ha! Thank you, Mouse. Have a good trip!", "🚂"));

    public Node V6() => SearchWithTorch(
    [
        new("ticket", "🎫", "Here is my ticket!", "We are in the tunnel, and it's dark! Where is my ticket?"),
        new("hat", "🎩", "Here is your hat, Fox!", "Where is Fox's hat?"),
        new("bag", "🎒", "That's my bag! Thank you!", "Can you find my bag?"),
        new("seat", "💺", "Here is my seat. Now I can sit down!", "And where is my seat?"),
        new("apple", "🍎", "Yum! My apple!", "I want to eat something red and round. Where is it?"),
        new("teddy", "🧸", "Don't be scared, Teddy! I'm here.", "Teddy is scared! Where is he?"),
    ], Place.Cave);

    public Node V7() => SpellAndTurn(
    [
        new("red", "🟥", "Our train is red!", "Spell the word red."), new("run", "🏃🏻", "Run! The train is here!", "Spell the word run."), new("car", "🚗", "The car is fast, too!", "Spell the word car."),
    ]);

    // A long train: each picture is a carriage.
    public Node V8()
    {
        (string Name, Sprite Picture)[] carriages = [("seat", "💺"), ("mountain", "⛰️"), ("ticket", "🎫"), ("village", "🏘️"), ("tunnel", "tunnel"), ("river", "river")];
        var part = new C3_L03_V8();
        static float At(int i) => -435 + i * 248;
        var scene = part.Around(
        [
            new Backdrop(Place.Hills), Flat("rail", 0, -245, 2000, 26, "#8A93A6"),
            Pic("🚂", -745, -95, 350),
            .. carriages.Select((c, i) => Group("carriage", At(i), -85, 236, 300,
                Panel("body", 0, 20, 236, 250, Balloons.Colours[i]), Flat("window", 0, 25, 204, 204, Color.White), Pill("wheel", -65, -118, 66, 66, Color.Ink), Pill("wheel", 65, -118, 66, 66, Color.Ink))),
            Friend("fox", -330, Pose.Wave, .62f, 70), Friend("pip", 60, Pose.Cheer, .62f, 70),
        ],
            [.. carriages.Select((c, i) => (c.Name, c.Picture, At(i), -60f, 190f))],
            ("Where can you sit on a train?", "seat"), ("Where is my ticket?", "ticket"), ("It's dark in there. What is it?", "tunnel"), ("It's very high. What is it?", "mountain"), ("Where are all the houses?", "village"),
            ("r, r! What begins with R?", "river"), ("You can't go on the train without it. What is it?", "ticket"), ("The train goes in here, and it comes out there. What is it?", "tunnel"),
            ("I can see a village. Can you find it?", "village"), ("I'm tired. Where is my seat?", "seat"));
        return WithCounter(scene, part);
    }
}
