namespace Kestova.Camps;

public sealed partial class C3_L09
{
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox", "Here are our tickets, Pip!", View(new(Place.Station), 1.5f, 260, 60,
                Friend("fox", 230, Pose.Hold, 1.6f, -620, "🎫").Feels(Feeling.Proud),
                Friend("pip", -480, Pose.Clap, 1, -400))),
            ("pip", "Come on, Fox! The train is here!", View(new(Place.Station), 1.2f, 0, 60,
                Pic("🚂", 1500, 0, 900).Floating().Moves(430, 0, 0, 1.8f).Sounds("fx:roll", .1f),
                Friend("pip", -60, Pose.Run, .9f, -400).FacingRight(),
                Friend("fox", -900, Pose.Run, 1.1f, -400).FacingRight().Walks(-560, .3f).Feels(Feeling.Surprised))),
        ],
        [
            ("pip", "Where is my seat?", Inside(new(Place.Station), 1, 0, 0, [],
                Seat(-460), Seat(60), Seat(580),
                Pic("🎒", -460, -60, 420),
                Friend("🐑", 60, Pose.Sit, .8f, -250),
                Friend("fox", 580, Pose.Sit, 1, -330).Feels(Feeling.Happy),
                Friend("pip", -200, Pose.Think, 1, -500))),
            ("fox", "Here! And my seat is by the window!", Inside(new(Place.Hills), 1.3f, -200, 0, [],
                Seat(-420, -160, 800), Seat(380, -160, 800),
                Friend("fox", 380, Pose.PointUp, 1.3f, -430).Feels(Feeling.Proud),
                Friend("pip", -420, Pose.Sit, 1, -400),
                Pic("🎒", -420, -260, 380))),
        ],
        [
            ("fox", "I can see a mountain! I can see a village, too!", Inside(new(Place.Hills), 1.2f, 0, 30,
                [Pic(mountain, -330, 190, 760).Floating(), Pic(village, 160, 110, 420).Floating()],
                Seat(660, -160, 760),
                Friend("fox", 640, Pose.Point, 1.2f, -400),
                Friend("pip", -560, Pose.Jump, .7f, -480))),
            ("pip", "I can't see it! You are too big, Fox!", Inside(new(Place.Hills), 1.6f, 0, -60,
                [Pic(mountain, 560, 200, 900).Floating()],
                Friend("fox", 180, Pose.Eyes, 2.2f, -860),
                Friend("pip", -610, Pose.Cheer, 1.1f, -480).Feels(Feeling.Angry))),
        ],
        [
            ("fox", "Oh! A tunnel! It's dark!", View(new(Place.Mountains), 1.3f, 0, 60,
                Pic("tunnel", 330, 40, 1000),
                Pic("🚂", -900, -130, 560).Floating().Mirrored().Moves(230, -130, .1f, 2.4f).Sounds("fx:roll", .1f).Leaves(2.5f))),
            ("pip", "Hee, hee, hee!", new Node("page")
            {
                With =
                {
                    Scenic.Box(0, 0, 1920, 1080, 0, "#10162B"),
                    Wall(inside, 1.2f, 0, 30).Lit("#3A3F78"),
                    Seat(-420, -160, 760).Lit("#3A3F78"),
                    Seat(420, -160, 760).Lit("#3A3F78"),
                    Pic("👀", 420, 60, 330).Floating().Moves(-420, 60, 1, 1.6f),
                    Pic("👀", -420, -60, 240).Floating().Moves(420, -60, 1, 1.6f).Sounds("fx:whoosh", 1),
                },
            }.Fill()),
        ],
        [
            ("pip", "Now I can see the river!", Inside(new(Place.River), 1.5f, 200, -60,
                [Pic("⛵", 500, 0, 360).Floating().Moves(-200, 0, 0, 7)],
                Seat(-330, -240, 900),
                Friend("pip", -330, Pose.Cheer, 1.5f, -520).Feels(Feeling.Laughs))),
            ("fox", "Hey! Where is my seat?", Inside(new(Place.River), 1.1f, 0, 30, [],
                Seat(-420, -150, 700), Seat(560, -150, 700),
                Friend("pip", 560, Pose.Sit, .9f, -360).Feels(Feeling.Content),
                Friend("fox", -100, Pose.Think, 1.15f, -480).Feels(Feeling.Surprised),
                Pic("🎒", -420, -90, 430))),
        ],
        [
            ("pip", "Come here, Fox! It's a big window.", Inside(new(Place.Mountains), 1.4f, 0, 0,
                [Pic("🚡", 330, 330, 260).Floating().Moves(-300, 230, 0, 8)],
                Seat(260, -200, 860),
                Friend("pip", 160, Pose.Beckon, 1.3f, -470),
                Friend("fox", -640, Pose.Stand, 1.2f, -560).Feels(Feeling.Shy).Walks(-500, .6f))),
            ("fox", "You are right. We can look out together!", Outside(
                [Friend("fox", 260, Pose.Wave, 1.7f, -640).Feels(Feeling.Happy), Friend("pip", -260, Pose.Wave, 1.6f, -560).Feels(Feeling.Happy)],
                Friend("🐄", 700, Pose.Stand, 1.1f, -520).Feels(Feeling.Surprised),
                Pic("tufts", 0, -420, 1900),
                Pic("💛", 0, 300, 150).Floating().Comes(1))),
        ]);

    // Whatever one sees from the train is ticked off.
    public Node V4()
    {
        static Node Seen(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> does) =>
            Spot(name, x, y, width, height, waits, [.. does, Pic("✅", x + width * .36f, y + height * .3f, 84).Floating().Comes(.3f)]);
        static Node River() => Scenic.Stretched("scenery/river", 0, -70, 1920, 190);
        (string Name, string Reply)[] replies =
        [
            ("river", "r, r, river!"),
            ("mountain", "The mountain is so high!"),
            ("village", "What a nice village!"),
            ("tunnel", "Oh! It's dark!"),
            ("bridge", "Up you go, Duck!"),
            ("boat", "Bye-bye, boat!"),
            ("cow", "Moo! Hello, cow!"),
            ("horse", "Run, horse, run!"),
        ];
        var scene = new C3_L09_V4().LooksFor(Place.Hills, [],
            [
                Seen("mountain", 190, 300, 420, 330, Pic(mountain, 190, 230, 700), Pic(mountain, 190, 230, 700), Friend("🐐", 110, Pose.Cheer, .35f, 200).Comes(.1f)),
                Seen("village", -380, 190, 400, 320, Pic(village, -380, 190, 470), Pic(village, -380, 190, 470).Bobs(0, 30, .1f).Bobs(0, 30, .7f)),
                Seen("river", 165, -55, 200, 90, River(), River(), Pic("duck jumps", 90, 0, 170).Comes(.1f)),
                Seen("bridge", -470, -40, 420, 150, Near("bridge", -470, -20, 520), Near("bridge", -470, -20, 520), Pic("duck walks 1", -600, 70, 180).Floating().Moves(-470, 130, .1f, .7f)),
                Seen("boat", 400, -20, 220, 220, Pic("⛵", 400, 0, 270), Pic("⛵", 400, 0, 270).Moves(560, -10, .1f, 1.5f)),
                Seen("cow", -140, -210, 280, 200, Pic("🐄", -140, -190, 340), Pic("cow laughs", -140, -190, 340).Bobs(0, 40, .1f)),
                Seen("horse", 640, -190, 280, 260, Pic("🐎", 640, -180, 370), Pic("horse jumps", 640, -160, 370).Bobs(-120, 60, .1f, .5f)),
                // Then the train is in it.
                Seen("tunnel", 710, 160, 360, 320, AsOne(),
                    Scenic.Box(0, 0, 1960, 1120, 0, "#10162BF4"),
                    Pic("👀", -620, -150, 220).Floating(),
                    Pic("🦇", 710, 130, 200).Floating().Moves(420, 300, .3f, 1.5f)),
            ],
            ("Look out of the window! I can see a cow. Tick it!", "cow"),
            ("Now I can see a mountain.", "mountain"),
            ("There are lots of houses! It's a village.", "village"),
            ("Look! A horse! It can run fast.", "horse"),
            ("I can see a boat.", "boat"),
            ("The boat is on the river. Tick the river!", "river"),
            ("Duck wants to go over the bridge.", "bridge"),
            ("And what comes next? It's a dark tunnel!", "tunnel"))
            .Answering("fox", replies)
            .With(Wall(inside, 1.5f, 0, -110), Friend("fox", -790, Pose.Point, .85f, -560));
        scene["tunnel"].ToFront();
        scene.Add(Pic("tunnel", 710, 160, 440), scene["village"].Index);
        return scene;
    }
}
