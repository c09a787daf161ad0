/*
 * Builds two games around the castle. In V2 things fly past in the wind, and a tap on a catcher
 * and then on a thing answers the question; C3_L08_V2 runs it and finds everything by name. V4 is
 * a search on the castle's front, where a right answer plays a small scene and may change what is
 * seen elsewhere. Both have six questions with a light for each, from day to night, and both keep
 * close-up pages waiting with Later until an answer brings them on.
 */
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
        // An answer such as "dragon,crown" is split at the comma: the first half is compared with
        // the name of the tapped catcher, the second with the card's identifier. No name may
        // therefore contain a comma. Cards and their nodes both come from things, which keeps them
        // in the same order.
        var part = new C3_L08_V2
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select((t, i) => Findable(t.Name, t.Picture, 0, 0, 315, Flying(t.Picture.Name, i)))],
            problems = [.. catches.Select(c => Ask($"The {c.Who} can catch the {c.What}!", $"{c.Who},{c.What}"))],
        };
        // What has been caught is seen from near, and is never quite what was hoped for.
        static Node Closely(Backdrop place, params IEnumerable<IPiece?> seen) => View(place, 1.7f, 0, 60, seen).Leaves(2.4f);
        // It starts at y 700 and reaches its place after .25 seconds, exactly when the bounce is
        // heard.
        static Node Falls(Sprite thing, float x, float y, float size) => Pic(thing, x, 700, size).Floating().Moves(x, y, 0, .25f).Sounds("fx:bounce", .25f);
        // One page for each thing, under the thing's name. A new thing needs an entry here, or the
        // lookup below throws.
        Dictionary<string, Node> seen = new()
        {
            ["crown"] = Closely(new(Place.Mountains, Mood.Evening), Friend("🐉", 0, Pose.Cheer, 1.9f, -560, wears: "👑").Feels(Feeling.Laughs)),
            ["wand"] = Closely(new(Place.Castle, Mood.Night),
                Friend("🐉", -430, Pose.Stand, 1.5f, -460).FacingRight().Feels(Feeling.Surprised),
                Pic("🪄", 60, 60, 460).Floating().Wobbles(14, .1f, .25f),
                AsOne(SideBySide(2, 330).Select((x, i) => Friend("🐇", 580 + x, Pose.Jump, 1, -330 + i * 90).Floating().Appears(.4f + i * .3f).Sounds("fx:pop", .4f + i * .3f)))),
            ["ring"] = OnHerFinger(new(Place.Castle, Mood.Evening)).Leaves(2.4f),
            ["shoe"] = Closely(new(Place.Garden), Princess(0, Pose.Shrug, 1.6f, crowned: false, y: -700).Feels(Feeling.Surprised), Falls("👠", 0, 260, 430)),
            ["hat"] = Closely(new(Place.Castle), Friend("🐈", 0, Pose.Sit, 1.8f, -460), Falls("🎩", 0, 190, 780)),
            ["book"] = Closely(new(Place.River, Mood.Evening), Friend("🐈", -60, Pose.Sit, 1.8f, -460).Looks(0, -8), Pic("📕", -60, -230, 430).Floating(), Pic("🐟", 560, 230, 330).Floating().Comes(.4f)),
        };
        // The page hangs on the "right" child because SecondClickedRight shows that child once the
        // second tap is right.
        foreach (var thing in part.cardTransList) thing["right"].Add(new ComesAlive { Does = seen[thing.Name] });
        // The pages lie over the whole scene and must not take taps meant for what is below.
        foreach (var page in seen.Values) page.Touchable = false;
        // C3_L08_V2 relies on these names: it compares the panel's own with the answer, shows its
        // "right" child after the first tap, and then looks in "has" for a child named like the
        // card. If that is missing, the catcher simply ends up with nothing, without an error.
        // What has been caught starts out under Later.
        Node Catcher(string name, float x, Node who, params IEnumerable<Node> has) => Group(name, x, -45, 380, 420,
            new Shape { Color = Color.Clear },
            RightMark(380, 420),
            who,
            Group("has", 0, 0, 0, 0, has.Select(Later)),
            WrongSign(200)).Calls(part.OnCatchPanelClick).Sized(1.15f);
        // What nobody has caught yet comes past again.
        float[] falls = [-470, 540, -140, 200, -470, 540];
        // Crown and wand share -470, book and shoe share 540, so the two of a pair would cover
        // each other if they flew at once. Heights alternate between 350 and 320. A seventh thing
        // needs a seventh number in falls, or the index throws.
        Node[] inTheAir = [.. part.cardTransList.Select((thing, i) => Group($"{thing.Name} in the air", falls[i], 350 - i % 2 * 30, 0, 0, thing))];
        // The order is from back to front: landscape and castle, catchers, flying things, and last
        // the pages, which cover them all.
        return On(Place.Mountains, Scene(part,
        [
            // It blows by day and by night.
            WithEachQuestion(new (Place Place, Mood Hour, Color Light)[]
            {
                (Place.Hills, Mood.Day, "#FFFFFF"), (Place.River, Mood.Day, "#FFFFFF"), (Place.Mountains, Mood.Evening, "#FFD9DC"),
                (Place.Beach, Mood.Evening, "#FFC4C0"), (Place.Forest, Mood.Night, moonlight), (Place.Mountains, Mood.Night, moonlight),
            }.Select(now => AsOne(Landscape(new(now.Place, now.Hour), 1.5f, 0, 200), Near("castle", 0, -210, 2600).Lit(now.Light)))),
            Catcher("dragon", -700, Friend("🐉", 0, Pose.Wave, .85f, -195).FacingRight(), Caught("crown", PictureOf("crown"), 0, 206, 155), Caught("wand", PictureOf("wand"), 131, 59, 155)),
            Catcher("princess", 20, Princess(0, Pose.Cheer, .8f, crowned: false, y: -230), Caught("ring", PictureOf("ring"), -136, 50, 110), Caught("shoe", "👠", 0, 215, 150)),
            Catcher("cat", 720, Friend("🐈", 0, Pose.Sit, .95f, -195), Caught("hat", "🎩", 0, 168, 155), Caught("book", "📕", 16, -92, 145)),
            FewAtOnce.Of(part.cardTransList, inTheAir),
            .. inTheAir,
            .. seen.Values.Select(Later),
        ]));

        // The name has to equal the card's, for it is how the caught thing is found again.
        static Node Caught(string name, Sprite thing, float x, float y, float size) => Named(name, Pic(thing, x, y, size));

        // A swing from -24 to 24 and back, turning along with it. It ends on the value it began
        // with, so the loop has no jerk. The first thing takes 3 seconds and the sixth 4.5 (3 + 5
        // * .3), so they don't sway in step.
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
        // The dragon's feet and his claws are both measured from this height, so he and his grip
        // stay together when it changes.
        const float wall = 175;
        // All of him stands behind the castle, and his claws lie on its wall.
        static Node Dragon() => Friend("🐉", 37, Pose.Stand, 1.4f, wall - 352);
        // The paws at -150 and 224 have their middle at 37, the dragon's own x. They are apart
        // from him because the castle stands between him and them.
        static Node Claws() => AsOne(new[] { -150, 224 }.Select(x => AsOne(
            Oval(x, wall + 6, 130, 84, "#4CC38A", "#2A9A68"),
            AsOne(new[] { -36, 0, 36 }.Select(nail => Oval(x + nail, wall - 22, 24, 34, "#FFFDF2", "#E9DDB8"))))));
        // She searches from noon until the moon is up.
        (Mood Hour, Color Light)[] hours = [(Mood.Day, "#FFFFFF"), (Mood.Day, "#FFFFFF"), (Mood.Evening, "#FFD3C4"), (Mood.Evening, "#FFC4C0"), (Mood.Night, moonlight), (Mood.Night, moonlight)];
        // Called twice, for the hedge that half hides the wand and for the one it rises out of.
        // Each call builds a new node with all six lights.
        Node Hedge() => WithEachQuestion(hours.Select(h => Pic("bush", -640, -190, 440).Lit(h.Light)));
        // An arch 340 wide and 300 high. Path coordinates count downwards, so its top is at -300.
        static Node Hole() => Cut("M -170 0 V -130 Q -170 -300 0 -300 Q 170 -300 170 -130 V 0 Z", 6, "#8A5638", "#4E2C1E").At(560, -275);
        // Kept in a variable because the key's answer refers to this very node in Instead: when
        // the door opens, the ring is no longer on it but in her hand.
        var ring = Spot("ring", 60, -60, 210, 230,
            Pic("💍", 60, -60, 230).Turned(180).Floating(),
            Pic("💍", 60, -60, 230).Turned(180).Floating().Wobbles(20, .1f, .15f).Wobbles(20, .7f, .15f), Pic("✨", 130, 20, 130).Comes(.4f)).Nearer();
        // He makes it warm.
        var toast = View(new(Place.Castle, Mood.Night), 1.7f, 0, 60,
            Friend("🐉", -330, Pose.Sit, 1.9f, -450, wears: "👑").FacingRight().Feels(Feeling.Laughs),
            Friend("mouse", 600, Pose.Hold, 1.3f, -420, "🧀").Feels(Feeling.Yummy)).Leaves(3);
        // The castle is listed after the dragon, so it hides him up to the wall. The order of the
        // questions matters too. The ring is asked before the key, whose answer takes it off the
        // door. The crown comes before the dragon, who wears it in his close-up, and he is last
        // because that page is at night, like the sixth light. With the key, the old picture
        // leaves at 1 second, just as the gate and the princess appear.
        var search = new CardQuizPart().LooksFor(Place.Castle,
            [
                WithEachQuestion(hours.Select(h => AsOne(Landscape(new(Place.Hills, h.Hour), 1.2f, 0, 60), Near("path", 0, -400, 900).Lit(h.Light)))),
                Dragon(),
                WithEachQuestion(hours.Select(h => Near("castle", 0, 260, 2200).Lit(h.Light))),
                Hole(),
            ],
            [
                // Behind the door waits whose things these are, and she sees who wears them.
                Spot("key", 10, -290, 270, 190,
                    Pic("🗝️", 10, -290, 256).Turned(40),
                    Near("open gate", 0, -55, 450).Appears(1),
                    new Instead { of = ring },
                    Princess(0, Pose.Hold, .62f, "💍", false, -270).Appears(1),
                    Pic("🗝️", 10, -290, 256).Moves(30, -70, .1f, .7f).Leaves(1)).Nearer(1.4f, 120),
                Spot("mouse", 560, -130, 320, 290,
                    Pic("🐭", 560, -140, 320),
                    Friend("mouse", 560, Pose.Eat, .8f, -330, "🧀").Feels(Feeling.Yummy)).Nearer(),
                Spot("dragon", 37, 330, 460, 330,
                    Claws(),
                    Claws(),
                    new ComesAlive { Does = toast }),
                Spot("wand", -630, -160, 330, 380,
                    AsOne(Pic("🪄", -640, -30, 270), Hedge()),
                    Pic("🪄", -640, -30, 270).Moves(-620, 110, 0, .5f),
                    Hedge(),
                    Pic("🌹", -720, -210, 120).Comes(.6f),
                    Pic("🌹", -540, -250, 120).Comes(.8f),
                    Pic("🌹", -640, -320, 110).Comes(1)).Nearer(1.5f, 60),
                ring,
                // The dragon gets it.
                Spot("crown", -418, 350, 260, 260,
                    Pic("👑", -418, 350, 300).Turned(14),
                    Pic("👑", -418, 350, 300).Turns(360, 0, .9f).Moves(37, 425, .9f, .8f).Grows(.6f, .9f, .8f)),
            ],
            ("I can see my crown! Can you?", "crown"),
            ("My ring is on the door. Find it.", "ring"),
            ("What is that in the hedge?", "wand"),
            ("The door is locked. Find the key.", "key"),
            ("Who is that? It wants some cheese!", "mouse"),
            ("Who is so big that he can see over the wall?", "dragon"));
        // ComesAlive merely points to the toast; here it gets its place in the scene, on top of
        // the search and still waiting.
        search.Add(Later(toast)).Touchable = false;
        return search;
    }
}
