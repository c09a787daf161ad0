using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// High above the castle's walls in the evening wind, and below them afterwards.
public sealed partial class C3_L08
{
    // The wind still has everything, and takes it round the towers.
    public Node V2()
    {
        (string Name, Sprite Picture)[] things = [("crown", PictureOf("crown")), ("book", "📕"), ("ring", PictureOf("ring")), ("hat", "🎩"), ("wand", PictureOf("wand")), ("shoe", "👠")];
        (string Who, string What)[] catches =
        [
            ("dragon", "crown"),
            ("cat", "hat"),
            ("princess", "ring"),
            ("dragon", "wand"),
            ("princess", "shoe"),
            ("cat", "book"),
        ];
        var part = new C3_L08_V2
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((t, i) => Findable(t.Name, t.Picture, 0, 0, 310, Flying(t.Picture.Name, i)))],
            problems = [.. catches.Select(c => Ask($"The {c.Who} can catch the {c.What}!", $"{c.Who},{c.What}"))],
        };
        Node Catcher(string name, float x, Node who, params IEnumerable<Node> has) => Group(name, x, -130, 380, 420,
            new Shape { Color = Color.Clear },
            RightMark(380, 420),
            who,
            Group("has", 0, 0, 0, 0, has.Select(Later)),
            WrongSign(200)).Calls(part.OnCatchPanelClick);
        // What nobody has caught yet comes past again.
        Node[] inTheAir = [.. part.cardTransList.Select((thing, i) => Group($"{thing.Name} in the air", -465 + i % 4 * 320, 390 - i % 2 * 50, 0, 0, thing))];
        return On(Place.Mountains, Scene(part,
        [
            Landscape(new(Place.Mountains, Mood.Evening), 1.5f, 0, 200),
            Pic("blowing-cloud", 830, 330, 290).Mirrored().Floating(),
            Catcher("dragon", -745, Friend("🐉", 0, Pose.Wave, 1.1f, -270).FacingRight(), Caught("crown", PictureOf("crown"), 0, 250, 200), Caught("wand", PictureOf("wand"), 170, 60, 200)),
            Catcher("princess", 0, Princess(0, Pose.Cheer, 1, crowned: false, y: -290), Caught("ring", PictureOf("ring"), -170, 60, 130), Caught("shoe", "👠", 175, 110, 140)),
            Catcher("cat", 745, Friend("🐈", 0, Pose.Sit, 1.2f, -200), Caught("hat", "🎩", 0, 260, 190), Caught("book", "📕", 20, -70, 180)),
            Near("castle", 0, -210, 2600).Lit("#FFD9DC"),
            FewAtOnce.Of(part.cardTransList, inTheAir),
            .. inTheAir,
        ]));

        static Node Caught(string name, Sprite thing, float x, float y, float size) => Named(name, Pic(thing, x, y, size));

        static Animator Flying(string picture, int i) => new()
        {
            Motions = [new()
            {
                Name = "flies",
                Length = 3 + i * .3f,
                Loop = true,
                Tracks =
                [
                    Track.Of(picture, Moves.X, (0, -24), (1.5f + i * .15f, 24), (3 + i * .3f, -24)),
                    Track.Of(picture, Moves.Turn, (0, -14), (1.5f + i * .15f, 14), (3 + i * .3f, -14)),
                ],
            }],
        };
    }

    // What the wind has left behind.
    public Node V4()
    {
        const float wall = 175;
        static Node Dragon() => Pic("dragon over the wall", 660, wall + 178, 360);
        static Node Hedge() => Pic("bush", -640, -190, 440);
        static Node Hole() => Cut("M -120 0 V -90 Q -120 -210 0 -210 Q 120 -210 120 -90 V 0 Z", 6, "#4A4560", "#2E2A40").At(560, -275);
        return new CardQuizPart().LooksFor(Place.Castle,
            [
                Landscape(new(Place.Hills)),
                Pic("🌈", 180, 330, 700).Floating(),
                Cut("M -130 0 H 130 L 360 300 H -360 Z", 10, "#EFDCB2", "#DDBD88").At(0, -270),
                Near("castle", 0, 260, 2200),
                Hole(),
            ],
            [
                // Behind the door waits whose things these are, and she sees who wears them.
                Spot("key", 110, -290, 230, 150,
                    Pic("🗝️", 110, -290, 190).Turned(40),
                    Near("open gate", 0, -55, 450).Appears(1),
                    Princess(0, Pose.PointUp, .62f, crowned: false, y: -270).Appears(1),
                    Pic("🗝️", 110, -290, 190).Moves(30, -70, .1f, .7f).Leaves(1)).Nearer(1.4f, 120),
                Spot("mouse", 560, -150, 240, 210,
                    Pic("🐭", 560, -185, 160),
                    Friend("mouse", 560, Pose.Eat, .8f, -330, "🧀").Feels(Feeling.Yummy)).Nearer(),
                Spot("dragon", 660, 320, 320, 290,
                    Dragon(),
                    Dragon().Bobs(0, 30, .1f), Pic("🔥", 440, 330, 170).Turned(80).Comes(.2f).Grows(1.5f, .3f, .8f)).Nearer(1.4f),
                Spot("wand", -630, -160, 330, 380,
                    AsOne(Pic("🪄", -640, -30, 270), Hedge()),
                    Pic("🪄", -640, -30, 270).Moves(-620, 110, 0, .5f),
                    Hedge(),
                    Pic("🌹", -720, -210, 120).Comes(.6f),
                    Pic("🌹", -540, -250, 120).Comes(.8f),
                    Pic("🌹", -640, -320, 110).Comes(1)).Nearer(1.5f, 60),
                // The dragon gets these two.
                Spot("ring", 40, -90, 180, 200,
                    Pic("💍", 40, -100, 170),
                    Pic("💍", 40, -100, 170).Grows(1.3f, .1f, .4f).Moves(690, 385, .9f, .7f).Grows(.6f, .9f, .7f)).Nearer(),
                Spot("crown", -418, 350, 260, 260,
                    Pic("👑", -418, 350, 300).Turned(14),
                    Pic("👑", -418, 350, 300).Turns(360, 0, .9f).Moves(640, 445, .9f, .8f).Grows(.6f, .9f, .8f)),
            ],
            ("I can see my crown! Can you?", "crown"),
            ("My ring is on the door. Find it.", "ring"),
            ("What is that in the hedge?", "wand"),
            ("The door is locked. Find the key.", "key"),
            ("Who is that? It wants some cheese!", "mouse"),
            ("Who is so big that he can see over the wall?", "dragon"));
    }
}
