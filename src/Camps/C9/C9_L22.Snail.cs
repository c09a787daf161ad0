/*
 * Builds four scenes about superlatives as trees of nodes: a show with a missing word, a talk in
 * pictures, a game with flags and ten sentences to put together. V5, V8 and V9 each fill a part
 * from the lesson's scripts and join it to a scene, while V7 only hands pictures and lines to
 * TalkInPictures. In V5 and V8 the part's fields and the scene hold the very same nodes, so the
 * fields are filled first and read back for the scene. Nothing is kept from one call to the next.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The slowest of all is always the first.
public sealed partial class C9_L22
{
    /// <summary>
    /// Friend wants x, pose, size and then y, so the arguments change places here: Snail(-65, 455,
    /// .2f, Pose.Wave) reaches Friend with size .2 and y 455.
    /// </summary>
    static Node Snail(float x, float y, float size, Pose pose, Sprite? holds = null) => Friend("snail", x, pose, size, y, holds);

    // It lives where no light comes, and has its own.
    static Node Lantern(float x, float y, float size) => Group("lantern fish", x, y, size, size,
        Oval(-size * .3f, size * .24f, size * .62f, size * .62f, "#FFF3A040"), Oval(-size * .3f, size * .24f, size * .34f, size * .34f, "#FFF3A080"),
        Stroke($"M 0 0 Q {-size * .1f:0} {-size * .22f:0} {-size * .26f:0} {-size * .1f:0}", size * .025f, "#E58A3A").At(-size * .03f, size * .13f),
        Pic("🐠", 0, -size * .08f, size * .62f),
        Oval(-size * .3f, size * .24f, size * .12f, size * .12f, "#FFFBE0", "#FFE27A"));

    /// <summary>
    /// The balls rise by .62 of their size but are .9 high, so they overlap and leave no gap. Nine
    /// balls of 150 go up in steps of 93, and the middle of the last is 744 above y.
    /// </summary>
    static Node Bulbs(float x, float y, int count, float size) => AsOne(Enumerable.Range(0, count).Select(i => Oval(x + i % 2 * 14 - 7, y + i * size * .62f, size, size * .9f, Balls[i % Balls.Length], Balls[i % Balls.Length].Darker(.12f))));

    /// <summary>
    /// Each row of shows becomes a page after the opening. The "…" in Other must stay that very
    /// character, for OnClick_Sel_Btn replaces it with the word.
    /// </summary>
    public Node V5()
    {
        // A word's place in this list is its number: m_words takes the list as it is, and each
        // page looks up its num here. "highest" gives 1, so the first question is right when
        // sel_Idx is 1. An answer missing from the list would give -1, which is no place in
        // m_words.
        string[] choice = ["coldest", "highest", "biggest", "longest", "driest", "deepest"];
        (string One, string Other, string Answer, Node Seen, Node Then)[] shows =
        [
            ("You can't climb any further up.", "Everest is the … mountain.", "highest",
                View(new(Place.Mountains), 1.5f, 0, 100, Pic("🏔️", 0, 170, 860).Floating(), Friend("bear", -620, Pose.PointUp, .75f, -60)),
                Snail(-65, 455, .2f, Pose.Wave).Meant()),
            ("A paper boat needs weeks and weeks to reach the sea.", "The Nile is the … river.", "longest",
                View(new(Place.River), 1.8f, 0, 260, Friend("bear", -430, Pose.Row, .95f, 0), Friend("🐊", 560, Pose.Sleep, .9f, -60)),
                Snail(560, 190, .45f, Pose.Cheer).Meant()),
            ("Your soup is ice before you find the spoon.", "Brrr! It's the … place on Earth.", "coldest",
                View(new(Place.Snow, Mood.Snow), 1.4f, 0, 200, Friend("bear", -430, Pose.Shoulders, .9f, -60).Trembles(.2f).Trembles(1.4f), Pic("soup", 230, 60, 380), Pic("🧊", 230, 150, 220).Floating()),
                Snail(640, -50, .6f, Pose.Hold, "🧣")),
            ("The umbrella shop closed long ago.", "Not one drop! It's the … desert.", "driest",
                View(new(Place.Desert), 1.4f, 0, 200, Friend("bear", -480, Pose.Hold, .9f, -60, "☂️").Feels(Feeling.Tired), Pic("shop-door-closed", 230, 180, 480)),
                Snail(640, -50, .6f, Pose.Drink, "lemonade")),
            ("He needs a whole garden for breakfast.", "It's the … animal on land.", "biggest",
                View(new(Place.Garden), 1.5f, 0, 230, Friend("🐘", 160, Pose.Stand, 1.15f, -60), Friend("bear", -560, Pose.Shrug, .7f, -60)),
                Snail(230, 410, .25f, Pose.Cheer).Meant()),
            ("You drop a coin, and it falls for an hour.", "It's the … place in the sea.", "deepest",
                View(new(Place.DeepSea), 1.3f, 0, 160, Diver("bear", -460, 30, .8f), Pic("🪙", 60, 300, 170).Floating().Moves(60, 20, .2f, 4)),
                AsOne(Snail(260, -50, .6f, Pose.Hold, "🪙"), Lantern(640, 200, 460))),
        ];
        const string hello = "Good evening! One word is missing every time.";
        // Across shares out the middle .6 of the width: 2900 * .6 is 1740, so each of six words
        // gets 290. Another width for s_parent moves all the words.
        var part = new C9_L22_V5
        {
            // Its middle is as wide as the stage, and the words stand there.
            s_parent = Group("show", 0, 0, 2900, 1080),
            m_words = choice,
            right_sound = Spoken("Ding!"),
            wrong_sound = Spoken("Oh no!"),
            m_Btn = Later(WordChoice("txt")),
        };
        // Introduce reads txt[0] and sound[0], so the opening needs one of each. A question needs
        // txt[1] as well, because a right tap writes that sentence with its word filled in.
        part.data =
        [
            new() { s_obj = Later(Opening()), txt = [hello], sound = [Spoken(hello, "zarir")] },
            .. shows.Select(s => new C9_L22_V5_data
            {
                s_obj = Later(AsOne(
                    Group("seen", 0, 0, World.Width, World.Height, s.Seen),
                    Later(AsOne(new WaitsForWord(), s.Then)),
                    Box(0, -152, 1500, 116, 40, "#FFFDF5", "#FFF0D2"),
                    Text(s.Other, 68, 0, -152, 1460, weight: 800).With(new WaitsForWord()))),
                txt = [s.One, s.Other],
                sound = [Spoken(s.One), Spoken(s.Other)],
                num = Array.IndexOf(choice, s.Answer),
            }),
        ];
        // The scene takes the s_obj nodes that data already holds, so what the part does to a page
        // is seen on the stage. Data must therefore be filled before this.
        return On(Place.Theatre, Scene(part, [part.s_parent, part.m_Btn, .. part.data.Select(d => d.s_obj)]));
    }

    /// <summary>
    /// The snail stands on the cup: its upper edge is at -60 + 560 / 2 = 220, and her y is 215.
    /// Changing the cup's size or place means moving her too.
    /// </summary>
    static Node Opening() => Group("opening", 0, 0, World.Width, World.Height, View(new(Place.Theatre), 1.2f, 0, 0,
        Friend("zarir", -420, Pose.Explain, 1.2f),
        Pic("🏆", 330, -60, 560, new Springy()),
        Snail(330, 215, .4f, Pose.Hush).Meant()));

    /// <summary>
    /// The snail speaks last because her line answers the five boasts and complaints before it. The
    /// tall sandwich is six pictures 120 apart, from -230 up to 370, with every second one 20
    /// further right.
    /// </summary>
    public Node V7() => TalkInPictures(
        Kitchen(1.2f, 0, 20, Friend("rabbit", -620, Pose.Laugh, 1), Friend("fox", -290, Pose.Laugh, 1), Friend("bear", 60, Pose.Laugh, 1), Snail(420, Ground, .9f, Pose.Cheer), Friend("mouse", 740, Pose.Hug, .9f), Pic("🏅", 420, 300, 190).Floating()),
        ("rabbit proud", "My carrot is the longest!", Kitchen(1.5f, 0, 60, Friend("rabbit", -600, Pose.Explain, 1.15f), Scenic.Stretched("🥕", 330, -60, 1500, 620).Turned(-38).Floating())),
        ("fox happy", "And my sandwich is the tallest!", Kitchen(1.3f, 0, 40, Friend("fox", -430, Pose.PointUp, 1.2f), AsOne(Enumerable.Range(0, 6).Select(i => Pic("🥪", 330 + i % 2 * 20, -230 + i * 120, 330).Floating())))),
        ("panda sick", "My feet are the coldest.", Kitchen(1.7f, 0, 60, Friend("panda", 0, Pose.Shoulders, 1.5f, -380).Trembles(.2f).Trembles(1.3f), Pic("🧊", 0, -290, 520).Floating(), Pic("❄️", -430, 230, 200).Floating(), Pic("❄️", 460, 60, 160).Floating())),
        ("bear surprised", "My cup is the deepest. I can't see the tea!", Kitchen(1.5f, 0, 60, Friend("bear", -40, Pose.Bow, 1, -90).Meant(), Cut("M -330 -260 H 330 L 270 260 H -270 Z", 50, "#8FD3F5", "#4F9FD8").At(60, -190), Stroke("M 0 0 C 190 0 190 230 -30 230", 56, "#5FB0E4").At(370, -60))),
        ("mouse angry", "And my slice is the driest. Who took the jam?", Kitchen(1.9f, 0, 100, Pic("🍞", 260, -90, 720), Friend("mouse", -430, Pose.Shout, 1.5f, -380))),
        ("snail shy", "Me. I wanted to be the sweetest, just once.", Kitchen(1.9f, 0, 100, Snail(-160, -400, 1.9f, Pose.Stand).Feels(Feeling.Shy), Pic("🫙", 520, -160, 460), Oval(520, -190, 230, 160, "#E8365A", "#B91F45"))));

    /// <summary>
    /// Fixes the place for V7, so its pictures differ only in zoom, in the point looked at and in
    /// what stands there.
    /// </summary>
    static Node Kitchen(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Kitchen), zoom, x, y, with);

    /// <summary>
    /// Right counts the spots from 0, so 1 in the first row means "peak". Comes is placed in the
    /// same measure as Look, from the middle of the spot and before both are enlarged. The order of
    /// the rows matters, as the second and third pictures are drawn in their own way below.
    /// </summary>
    public Node V8()
    {
        (string Line, string Then, Place Place, (string Name, Node Look)[] Spots, int Right, Node Comes)[] asked =
        [
            ("Three mountains: which one is the highest?", "You can see the sea from here.", Place.Meadow,
                [
                    ("hill", Mountain(0, 150).At(0, -100)),
                    ("peak", Mountain(0, 440).At(0, 45)),
                    ("rock", Mountain(0, 200).At(0, -75)),
                ],
                1, Snail(-40, 236, .26f, Pose.Cheer).Meant()),
            ("Three rivers: which one is the longest?", "Even the fish use a map.", Place.Meadow,
                [("stream", Falls(new(-40, 60), new(30, 0), new(-20, -70), new(0, -190))), ("brook", Falls(new(20, -20), new(-20, -80), new(0, -190))), ("bends", Bends())], 2, Pic("⛵", -120, 100, 120).Floating().Moves(130, 40, .1f, .8f).Moves(-130, -40, .9f, .8f).Moves(0, -190, 1.7f, .8f)),
            ("Three wells: which one is the deepest?", "Hello! … hello … lo …", Place.Farm,
                [("long rope", Well(260)), ("short rope", Well(90)), ("rope", Well(150))], 0, Pic("🐸", 0, -95, 120)),
            ("Three beds: which one is the coldest?", "The penguin sleeps like a baby.", Place.Snow,
                [("wool", Bed("🧶", "🐈")), ("ice", Bed("🧊", null)), ("straw", Bed("🌾", "🐔"))], 1, Pic("🐧", -20, 60, 200)),
            ("Three gardens: which one is the driest?", "Don't water him. He likes it.", Place.Desert,
                [("tulips", Garden("🌷", "💧")), ("lettuce", Garden("🥬", "🌧️")), ("cactus", Garden("🌵", "☀️"))], 2, AsOne(Pic("🕶️", -90, -50, 110), Pic("🌸", 80, 10, 90))),
        ];
        // Enlarged, the spots are 616 apart and 574 wide, which leaves 42 between them. The outer
        // ones end at 616 + 287 = 903, within the 928 that the land reaches; with 1.5 they would
        // end at 967.5.
        const float width = 1880, height = 700, larger = 1.4f;
        // An array, because each text is used twice: a spot's Follows points to it, and textPanel
        // holds it. A lazy sequence would make new nodes for the second use.
        var texts = asked.Select(a => Later(Panel("says", 0, 445, 900, 110,
            Color.White,
            new Springy(),
            Text(a.Then, 54, 0, 0, 860, weight: 800)))).ToArray();
        // All the lists follow the order of asked. A problem names a card and a spot, "flag,peak"
        // for the first, and no picture. So the spots need different names across all five
        // pictures, and "flag" must be the same in problems and cards.
        var part = new C9_L22_V8
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            startText = "In every picture there's one record. Give it a flag!",
            startAudio = Spoken("In every picture there's one record. Give it a flag!", "bear"),
            problems = [.. asked.Select(a => Ask(a.Line, $"flag,{a.Spots[a.Right].Name}"))],
            // Any flag will do; in this order they say what belongs to the questions.
            dragItems = [.. asked.Select(a => new Card { _identifier = "flag", _sprite = "🚩", _rightaudio = Spoken(a.Then) })],
            dragItemList = [.. asked.Select(_ => DragCard("flag", 170, 170, "🚩").With(new ItemSetSiblingIndex()))],
        };
        // All three spots get a "right" child, not only the record, and so each needs its own copy
        // of Comes. Texts must exist by now, for Follows takes the one with the question's number.
        Node[][] spots = [.. asked.Select((a, q) => a.Spots.Select((spot, i) => Group(spot.Name, (i - 1) * 440 * larger, -20 * larger, 410 * larger, 480 * larger,
            new Shape { Color = Color.Clear },
            spot.Look.Sized(larger),
            Later("right", AsOne(new Follows { then = texts[q] }, a.Comes.Copy(), Pic("🚩", 60, 190, 150, new PopUp())).Sized(larger)),
            Later("right1", AsOne()))).ToArray())];
        // The spots go in one row, picture by picture, so spot i of question q is number 3 * q +
        // i: "peak" is 1 and "cactus" is 14. These are the same nodes that the pictures hold.
        PlacesFor(part, [.. spots.SelectMany(s => s)]);
        // The numbers 1 and 2 mean the rivers and the wells by their rows in asked, so moving a
        // row means changing them. The rivers' Place is not read. A backdrop is 1057.5 high, and
        // the mask cuts it to the land.
        part.img = [.. asked.Select((a, q) => Panel("picture", 0, 170, width, height, Color.White,
            Group("land", 0, 0, width - 24, height - 24, new Mask { Radius = 34 },
                // Rivers are seen from above.
                q == 1 ? AsOne(Flat("grass", 0, 0, width, height, "#A6DC86", 0), Flat("sand", 0, -300, width, 130, "#F3E2AE", 0), Box(0, -320, width, 130, 0, "#6CC4F4", "#2F8FDC"), Pic("🐳", 310, -300, 110), Pic("🌳", -320, 60, 130), Pic("🏡", 320, 190, 150)) : new Node("place")
                {
                    Size = new(width, width * .5625f),
                    With = { new Backdrop(a.Place) },
                }),
            // One looks into the ground.
            q == 2 ? AsOne(Box(0, -90, width, 540, 0, "#C08A5C", "#7D5235"), Box(0, 180, width, 44, 0, "#8ED36F", "#5DB04B")) : null,
            Group("spots", 0, -30, 0, 0, spots[q])))];
        // All the pictures stand at the same point, so the later ones would lie over the first if
        // they weren't hidden.
        foreach (var later in part.img.Skip(1)) later.Hide();
        // The cards are centred for five: (i - 2) * 230 runs from -460 to 460. They reach up to
        // -290 + 85 = -205, just under the frame, which ends at 170 - 365 = -195.
        return On(Place.Hills, Scene(part,
        [
            Group("pictures", 0, 0, 0, 0,
            [
                Flat("frame", 0, 170, width + 30, height + 30, "#C08552", 60),
                Group("first", 0, 0, 0, 0, part.img[0]),
                .. part.img.Skip(1),
            ]),
            Snail(-790, Ground, .5f, Pose.Hold, "🚩"),
            Group("opening", 0, 170, 0, 0, Pill("light", 0, 0, 460, 460, Color.White.Fade(.85f)), Pic("🚩", 20, 0, 360, new PopUp())),
            Named("panel", AsOne(Group("textPanel", 0, 0, 0, 0, texts))),
            .. part.dragItemList.Select((card, i) => Home(card, (i - 2) * 230, -290)),
        ]));

        // From its mountain to the sea.
        static Node Falls(params Vector2[] by) => Group("falls", 0, 0, 0, 0, Cord("#F3E2AE", 54, by), Cord("#3F9FE8", 36, by), Cord("#7CC8F7", 10, by), Pic("🏔️", by[0].X, by[0].Y + 40, 150));

        // The 37 points go down from 170 to -190 in tens, with a whole wave every 18. The swing of
        // 135 is full up to i = 30, half at 33 and nothing at 36, so the river ends at 0, -190
        // like the two shorter ones.
        static Node Bends() => Falls([.. Enumerable.Range(0, 37).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 9) * 135 * MathF.Min(1, (36 - i) / 6f), 170 - i * 10))]);

        // The top stays and the rest sinks with the rope. The shaft begins at 150 and ends at 90 -
        // rope: at 0 for a rope of 90, and at -170 for one of 260. Bucket and water follow the
        // rope's end.
        static Node Well(float rope) => Group("well", 0, 0, 0, 0,
            Flat("shaft", 0, 120 - rope / 2, 130, rope + 60, "#3A4660", 30),
            Flat("water", 0, 82 - rope, 126, 50, "#3F9FE8", 24),
            Flat("rope", 0, 130 - rope / 2, 14, rope, "#E3B27F", 6),
            Pic("🪣", 0, 120 - rope, 100),
            Flat("wall", 0, 165, 210, 70, "#A9B4C4", 20));

        // Nobody else wants the icy one.
        static Node Bed(Sprite of, Sprite? sleeper) => Group("bed", 0, 0, 0, 0, Pic("🛏️", 0, -20, 350), Pic(of, -30, -30, 150), Pic(of, 70, -30, 150),
            sleeper is null ? Pic("❄️", 20, 130, 130).Floating() : AsOne(Pic(sleeper, 20, 90, 200).Floating(), Pic("💤", 110, 200, 90).Floating()));

        // The glasses and the flower in the last row of asked are laid on these two plants, at -90
        // and 80, so moving a plant means moving them too.
        static Node Garden(Sprite plant, Sprite sky) => Group("garden", 0, 0, 0, 0,
            Pic(plant, -90, -70, 190),
            Pic(plant, 80, -90, 190),
            Pic(sky, 0, 130, 160));
    }

    /// <summary>
    /// Each row has a sentence and two pictures, and the first has the snail who walks with the
    /// words. Longer words get wider buttons from C9_L22_V9: "Antarctica" gets .77 + .02 * 10 =
    /// .97.
    /// </summary>
    public Node V9()
    {
        const float x = -60;
        // With each word she is a step further.
        static Node Coming() => AsOne(new WalksWithWords(), Snail(-560, -420, .62f, Pose.Stand)).Sized(1);
        // Both pictures of a page keep place and zoom, except that the queue goes from the park to
        // the hills. Coming is called for each page, so each has its own snail. On the Earth the
        // friends' 215 fits its rim: a circle of radius 310 around -60 reaches 221 at 130 to the
        // side.
        return BuiltSentenceScenes.OnPages(new C9_L22_V9(), Place.Mountains, Grows.Snowman, first: 0,
            ("Which sea is the deepest?",
                View(new(Place.DeepSea), 1.3f, 0, 40, Diver("bear", x - 200, -250, 1), Pic("❓", x + 230, 200, 260).Floating(), Coming()),
                View(new(Place.DeepSea), 1.3f, 0, 40, Diver("bear", x - 200, -250, 1), Snail(x + 230, -330, .8f, Pose.Wave), Lantern(x + 400, 200, 500))),
            ("Whales love the biggest ocean.",
                View(new(Place.OpenSea), 1.2f, 0, 0, Pic("🐋", x, 0, 820).Floating(), Coming()),
                View(new(Place.OpenSea), 1.2f, 0, 0, Pic("🐋", x, 0, 820).Floating().Bobs(0, 60, .1f).Bobs(0, 60, 1), Pic("❤️", x - 200, 360, 200).Floating().Comes(.2f), Snail(x + 30, 215, .35f, Pose.Cheer).Meant())),
            ("The longest river is in Africa.",
                View(new(Place.River), 1.5f, 0, 60, Friend("🐊", x, Pose.Stand, 1.5f, -400), Coming()),
                View(new(Place.River), 1.5f, 0, 60, Friend("🐊", x, Pose.Cheer, 1.5f, -400), Friend("🦒", x + 330, Pose.Stand, .8f))),
            ("Antarctica is the coldest continent.",
                View(new(Place.Snow, Mood.Snow), 1.3f, 0, 40, Friend("🐧", x - 200, Pose.Stand, 1.2f), Thermometer(-10, x + 230, 20, 640), Coming()),
                View(new(Place.Snow, Mood.Snow), 1.3f, 0, 40, Friend("🐧", x - 200, Pose.Cheer, 1.2f), Thermometer(-10, x + 230, 20, 640), Friend("bear", x + 60, Pose.Shoulders, .7f).Trembles(.1f))),
            ("It's the driest one, too.",
                View(new(Place.Snow), 1.4f, 0, 40, Frozen(x - 100, 60, 560), Friend("🐧", x + 300, Pose.Stand, .8f), Coming()),
                View(new(Place.Snow), 1.4f, 0, 40, Frozen(x - 100, 60, 560), Friend("🐧", x + 300, Pose.Shrug, .8f), Pic("🧊", x - 180, -260, 260).Comes(.1f))),
            ("Everest is the highest mountain.",
                View(new(Place.Mountains), 1.5f, 0, 60, Pic("🏔️", x, -30, 1000).Floating(), Coming()),
                View(new(Place.Mountains, Mood.Snow), 1.5f, 0, 60, Pic("🏔️", x, -30, 1000).Floating(), Snail(x - 75, 306, .4f, Pose.Wave).Meant())),
            ("We live on the Earth.",
                View(new(Place.Space), 1.2f, 0, 0, Pic(Earth, x, 30, 720).Floating(), Coming()),
                View(new(Place.Space), 1.2f, 0, 0, Pic(Earth, x, -60, 620).Floating(), Friend("bear", x - 130, Pose.Wave, .45f, 215).Meant(), Snail(x + 130, 215, .45f, Pose.Wave).Meant())),
            ("This cactus needs no rain.",
                View(new(Place.Desert), 1.3f, 0, 40, Pic("🌵", x, -20, 700), Coming()),
                View(new(Place.Desert), 1.3f, 0, 40, Pic("🌵", x, -20, 700), Pic("🕶️", x, 130, 260).Floating().Comes(.1f), Pic("🌧️", x + 20, 400, 330).Floating().Moves(x + 900, 460, .3f, 1.2f))),
            ("Bear found the longest queue.",
                View(new(Place.Park), 1.3f, 0, 40, Friend("bear", x - 380, Pose.Shoulders, 1), Friend("jun", x - 80, size: .9f), Friend("panda", x + 200, size: .9f), Coming()),
                // It winds up to the trees and back again.
                View(new(Place.Hills), 1.3f, 0, 110,
                [
                    Oval(150, -150, 1900, 760, "#B5E39A", "#74C05E"),
                    .. Line(new(-480, 150), new(560, 130), .22f, 14), .. Line(new(650, 40), new(-430, -40), .32f, 10), .. Line(new(-540, -190), new(640, -230), .45f, 8),
                    Friend("bear", -560, Pose.Head, .9f, -430).Feels(Feeling.Surprised),
                ])),
            ("Who has the tallest ice cream?",
                View(new(Place.Street), 1.4f, 0, 40, Friend("bear", x - 230, Pose.Eat, 1.1f, holds: "🍨"), Friend("mei", x + 230, Pose.Eat, 1, holds: "🍨"), Coming()),
                View(new(Place.Street), 1.4f, 0, 40, Friend("bear", x - 280, Pose.Shrug, 1.1f), Snail(x + 130, Ground, .9f, Pose.Cheer), Bulbs(x + 130, 0, 9, 150))));
    }
}
