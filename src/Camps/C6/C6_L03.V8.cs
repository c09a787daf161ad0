/*
 * Plays a dragging game in two rounds, in which people get the things their jobs need. WantTwo has
 * five people with two wishes each and WantOne has five with one, and both have the same shape, so
 * V8 runs them through one loop. The loop adds slots, cards and questions to the lists of a single
 * part and hangs a pair of panels into the scene for each round. The second pair is hidden at the
 * end, and a pile of ten hats stands on Pip's head.
 */
using static Kestova.Camps.Jobs;

namespace Kestova.Camps;

// Who has everything for the job gives Pip a hat.
public sealed partial class C6_L03
{
    /// <summary>
    /// The x where a person stands by default, and also the x of the Group that V8 builds around
    /// them. V8 takes it off again inside that Group, so the two uses must stay the same number.
    /// </summary>
    const float Stands = -310;
    const string Pan = "pan with a pancake";

    /// <summary>
    /// Puts somebody at Stands. Where the picture needs them elsewhere, a second At on the node
    /// moves them, as with the mechanic at -520 beside his car.
    /// </summary>
    static Node At(string who, Pose pose, Sprite? thing = null) => Friend(who, Stands, pose, 1.1f, NearFeet, thing);

    static Node Thing(Sprite picture, float x, float y, float size) => Pic(picture, x, y, size).Floating();

    // They wear one thing less than they need, and stand where it is missing.
    static (string Name, Place Where, Node Waits, (string Thing, Sprite Picture, string Line, string Reply, Node[] Does)[] Wants)[] WantTwo =>
    [
        ("firefighter", Place.Garden, AsOne(Thing("🌳", -90, 20, 860), Thing("🐈", 10, 300, 230), At(Firefighter, Pose.Stand)),
        [
            ("ladder", "🪜", "The cat can't come down. What can the firefighter climb up?", "Meow! Thank you.",
                [Thing("🌳", -90, 20, 860), Thing("🪜", -80, -90, 620), At(Firefighter, Pose.Hold), Thing("🐈", 10, 300, 230).Moves(Stands, -130, .1f, .7f)]),
            ("fire extinguisher", "🧯", "And something to put out little fires.", "Psssh! No more fire.",
                [Thing("🌳", -90, 20, 860), At(Firefighter, Pose.Hold, "🧯"), Thing("🔥", -30, -330, 260).Grows(.1f, .3f, .8f).Leaves(1.1f), Thing("💨", -40, -250, 260).Comes(.4f), Thing("🐈", -560, -380, 170)]),
        ]),
        ("mechanic", Place.Street, AsOne(Thing("🚗", -110, -190, 640), Thing("🧱", 40, -390, 190), At(Mechanic, Pose.Think).At(-520, NearFeet)),
        [
            ("screwdriver", "🪛", "He turns screws with it.", "Left, right, left. Done!",
                [Thing("🚗", -110, -190, 640).Bobs(0, 24, .2f).Bobs(0, 24, .9f), Thing("🧱", 40, -390, 190), At(Mechanic, Pose.Hold, "🪛").At(-520, NearFeet)]),
            ("wheel", Tyre, "The car has only three of these.", "Now it has four again.",
                [Friend("bear", -90, Pose.Cheer, .6f, -60).Floating().Meant(), Thing("🚗", -110, -190, 640).Bobs(0, 40, .2f), At(Mechanic, Pose.Cheer).At(-520, NearFeet)]),
        ]),
        ("builder", Place.Hills, At(Builder, Pose.Shrug),
        [
            ("bricks", "🧱", "They're red, and they make a wall.", "One, two, three, a wall!",
                [At(Builder, Pose.Carry, Brick).At(-440, NearFeet), Wall(-50, NearFeet, 2, 3, 165, at: .1f)]),
            ("hammer", "🔨", "Knock, knock! What makes that noise?", "Careful with your thumb!",
                [Wall(-50, NearFeet, 2, 3, 165), At(Builder, Pose.Hold, "🔨").At(-440, NearFeet).Feels(Feeling.Cries), Thing("💥", -330, 40, 240).Comes(.2f)]),
        ]),
        ("waiter", Place.Restaurant, AsOne(Friend("panda", 10, Pose.Hold, .75f, NearFeet, "🍽️").Feels(Feeling.Hungry), At(Waiter, Pose.Explain).At(-400, NearFeet)),
        [
            ("bowl", "🥣", "The soup needs something round and deep.", "Now it can go to table two.",
                [Friend("panda", 10, Pose.Cheer, .75f, NearFeet), At(Waiter, Pose.Hold, "soup").At(-400, NearFeet)]),
            ("notebook", "📓", "He writes \"two teas and a cake\" in it.", "And one more cake for Panda.",
                [Friend("panda", 10, Pose.Eat, .75f, NearFeet, "🍰").Feels(Feeling.Yummy), At(Waiter, Pose.Hold, "📓").At(-400, NearFeet)]),
        ]),
        ("police officer", Place.Street, At(Officer, Pose.Stand),
        [
            ("police car", "🚓", "She drives it through the town.", "Off she goes, nice and slow.",
                [PoliceCar(Officer, -270, -170, .85f).Bobs(0, 16, .3f).Bobs(0, 16, .9f)]),
            ("phone", "📱", "She wants to talk to her friend at the station.", $"<by={Officer}>Hello, hello! Can you hear me?",
                [At(Officer, Pose.Hold, "📱"), Friend("fox", 20, Pose.Ears, .7f, NearFeet).Feels(Feeling.Surprised)]),
        ]),
    ];

    // Everybody has two things more for the same job, and nobody asks for them.
    static (string, Sprite)[] AtWorkToo =>
    [
        ("boots", "rubber-boots"), ("torch", "🔦"), ("oil can", "oil-can"), ("gloves", "🧤"), ("saw", "🪚"), ("toolbox", "🧰"),
        ("knife and fork", "🍴"), ("bow tie", "bow-tie"), ("whistle", "whistle"), ("barrier", "🚧"),
    ];

    // Two are there, and the line says who of them needs something.
    static Node Two(string left, string right) => AsOne(Friend(left, -490, Pose.Stand, .95f, NearFeet), Friend(right, -110, Pose.Stand, .95f, NearFeet));

    /// <summary>
    /// Has the shape of WantTwo with a single wish per person. Two people wait here, and the one
    /// who needs something is left, right, left, right, left, so the line has to be understood.
    /// Being a property, it builds new nodes at each reading.
    /// </summary>
    static (string Name, Place Where, Node Waits, (string Thing, Sprite Picture, string Line, string Reply, Node[] Does)[] Wants)[] WantOne =>
    [
        ("doctor", Place.Park, Two("👨🏻‍⚕️", "👩🏻‍🏫"),
            [("stethoscope", "🩺", "The doctor listens to your heart with it.", "Boom, boom! You're fine.",
                [Friend("bear", 0, Pose.Cheer, .85f, NearFeet), At("👨🏻‍⚕️", Pose.Hold, "🩺").At(-420, NearFeet), Thing("❤️", 0, -150, 170).Grows(1.4f, .2f, .2f).Grows(1, .5f, .2f).Grows(1.4f, .8f, .2f)])]),
        ("farmer", Place.Meadow, Two("👨🏻‍🍳", "👨🏻‍🌾"),
            [("tractor", "🚜", "The farmer drives it across the field.", "Hens, off the road!",
                [AsOne(Thing("🚜", 0, 0, 720), Group("cab", 96, 143, 170, 150, new Mask { Radius = 30 }, Friend("👨🏻‍🌾", 0, Pose.Wave, .4f, -200).Meant())).At(-270, -170).Bobs(0, 18, .2f).Bobs(0, 18, .8f), Friend("🐔", 40, Pose.Jump, .7f, NearFeet)])]),
        ("teacher", Place.Garden, Two("👩🏻‍🏫", "👨🏻‍✈️"),
            [("book", "📖", "The teacher reads to the children.", "Page one: a fox has a job.",
                [Friend("mouse", -40, Pose.Clap, .8f, NearFeet), At("👩🏻‍🏫", Pose.Read).At(-420, NearFeet), Thing("💭", -60, 270, 400).Comes(.2f), Thing("🦊", -60, 290, 190).Comes(.4f)])]),
        ("pilot", Place.Hills, Two("👨🏻‍🌾", "👨🏻‍✈️"),
            [("plane", "✈️", "The pilot needs it to fly.", "Up, up and away!",
                [AsOne(Friend("👨🏻‍✈️", 0, Pose.Wave, .66f, -90).Meant(), Thing("scenery/plane", 0, 0, 820)).At(-300, -260).Turned(8).Moves(-270, -60, .1f, 1.2f)])]),
        ("cook", Place.Street, Two("👨🏻‍🍳", "👨🏻‍⚕️"),
            [("pan", Pan, "The cook makes pancakes in it.", "<by=👨🏻‍🍳>Hop! One for you, one for me.",
                [Friend("panda", 60, Pose.Stand, .75f, NearFeet).Feels(Feeling.Surprised), At("👨🏻‍🍳", Pose.Hold, "frying-pan").At(-480, NearFeet), Thing("🥞", -380, 100, 230).Moves(-200, 400, .1f, .4f).Moves(60, 85, .5f, .4f)])]),
    ];

    public Node V8()
    {
        // In the first round a person is the answer to two questions, so a slot has to take more
        // than one thing.
        var part = new C6_L03_V8 { dragMode = ITemDragDropMode.SlotMultiItem };
        // Each table is read once and kept. Another reading would make other nodes, and the
        // Instead pieces below must name the very ones that were put into the scene.
        var (two, one) = (WantTwo, WantOne);
        // One backdrop per wish, ten and then five, in the same order in which the loop below adds
        // the questions. A second wish has the same place seen nearer, 1.35 instead of 1.2.
        var scene = Scene(part, WithEachQuestion(two.Concat(one).SelectMany(p => p.Wants.Select((_, i) => View(p.Where, 1.2f + i * .15f, 200, 40)))).Fill());
        // The text "" or "1" ends the names of a round's panels and also chooses card sizes,
        // places and extra things.
        foreach (var (board, asked) in new[] { ("", two), ("1", one) })
        {
            // The rows must be built at once and in order, which the collection expression does,
            // because the lambda carries the variable before from one wish to the next.
            Node[] rows = [.. asked.Select(p =>
            {
                // The y of the Group, taken off again for what lies within it, just as Stands is
                // for x.
                const float middle = -50;
                // The second thing takes the place of the first one.
                Node before = p.Waits;
                // Everyone in a round has a Group on this same spot. The pictures were written in
                // scene coordinates, so the Group's own place is subtracted: a person at x = -310
                // gets -310 + 310 = 0 inside it.
                return Group(p.Name, Stands, middle, 640, 800,
                [
                    new Shape { Color = Color.Clear },
                    before.At(before.Position.X - Stands, before.Position.Y - middle),
                    .. p.Wants.Select(w =>
                    {
                        // Names what this picture replaces. For the ladder both Instead pieces
                        // name the waiting picture; for the fire extinguisher the first names the
                        // ladder's picture. At(310, 50) undoes the Group's offset for everything
                        // in Does.
                        var does = AsOne([new Instead { of = before }, new Instead { of = p.Waits }, .. w.Does]).At(-Stands, -middle);
                        // This has to come after the Instead above has read the old value, or a
                        // picture would name itself.
                        before = does;
                        return Later(w.Thing, does);
                    }),
                ]);
            })];
            (string Thing, Sprite Picture)[] things = [.. asked.SelectMany(p => p.Wants).Select(w => (w.Thing, w.Picture)), .. board == "" ? AtWorkToo : []];
            // Twenty cards in the first round, ten wanted and ten from AtWorkToo, and five bare
            // ones in the second, which are a little smaller.
            Node[] cards = [.. things.Select(t => DragCard(t.Thing, board == "" ? 280 : 240, board == "" ? 280 : 240, t.Picture))];
            // The lists grow with each round and keep the first one's entries in front. Spreading
            // null throws, so the part must bring lists that are empty, not missing.
            part.slotItemList = [.. part.slotItemList, .. rows];
            // Just the name is set here. The replies go with the questions, since a slot with two
            // wishes has two of them.
            part.slotItems = [.. part.slotItems, .. asked.Select(p => new Card { _identifier = p.Name })];
            part.dragItemList = [.. part.dragItemList, .. cards];
            part.dragItems = [.. part.dragItems, .. things.Select(t => new Card { _identifier = t.Thing, _sprite = t.Picture })];
            // The answer is the thing, a comma and the person, as in "ladder,firefighter". Both
            // halves are names used for the cards and the slots above.
            part.problems = [.. part.problems, .. asked.SelectMany(p => p.Wants.Select(w => Ask(w.Line, $"{w.Thing},{p.Name}", w.Reply)))];
            // Four of ten are seen at a time, or all five.
            // What is needed lies in another corner each time, and the two other things where there is room.
            const string corners = "2313203102" + "0102130213";
            // A digit is a corner: 0 is (390, 170), 1 is (700, 170), 2 is (390, -140) and 3 is
            // (700, -140). The code of '0' is even, so corner % 2 works on the character itself.
            // The ladder, first in the list, has a 2. There must be as many digits as cards,
            // twenty, because Zip stops at the shorter of the two and a card left over would get
            // no home.
            Vector2[] places = board == "" ? [.. corners.Select(corner => new Vector2(corner % 2 == 0 ? 390 : 700, corner < '2' ? 170 : -140))] : [new(430, -80), new(300, 190), new(690, -80), new(820, 190), new(560, 190)];
            scene.Add(Named("QuizPanel" + board, Group("", 0, 0, World.Width, World.Height, rows)));
            scene.Add(Named("ButtonPanel" + board, Group("", 0, 0, World.Width, World.Height, cards.Zip(places, (card, at) => Home(card, at.X, at.Y)))));
        }
        // Both rounds lie on top of each other, so the second waits out of sight. The panels are
        // found by the names made in the loop, and this can't come before it.
        scene["QuizPanel1"].Hide();
        scene["ButtonPanel1"].Hide();
        scene.Add(Friend("pip", -800, Pose.Stand, .88f, -350).FacingRight());
        // The answers count from 1 to 10 while the hats' own names count from 0 to 9. There are as
        // many hats as people in the two tables.
        foreach (var (i, hat) in Hats(-796, 48, 215, 35).Index()) scene.Add(hat.With(answer: i + 1));
        return WithCounter(On(Place.Street, scene), part, View(Place.Room, 1.3f, 0, 40,
        [
            Friend(Firefighter, -720, Pose.Clap, .95f, -430), Friend(Mechanic, -400, Pose.Cheer, .9f, -420),
            Friend(Officer, 400, Pose.Cheer, .9f, -420), Friend(Waiter, 720, Pose.Clap, .95f, -430),
            Friend("pip", 0, Pose.Cheer, 1, -450).Feels(Feeling.Proud),
            AsOne(Hats(0, 20, 250, 46)).Wobbles(3, .3f, .5f).Wobbles(3, 2, .5f),
        ])).Ends("pip", "Ten hats! But I'm still just Pip.");
    }

    /// <summary>
    /// Stacks the hats upwards by step and shifts them by -8, 0 and 8 in turn, so the pile looks
    /// crooked. With 48 and 35 the last hat is at 48 + 9 * 35 = 363. The nodes are made when the
    /// result is walked through, so each walk gives new ones.
    /// </summary>
    static IEnumerable<Node> Hats(float x, float y, float size, float step) =>
        new[] { "fire-helmet", "🧢", "builders-helmet", "🎩", "peaked-cap", "woolly-hat", "👒", "🎓", "👑", "cooks-hat" }.Select((hat, i) => Named($"hat {i}", Thing(hat, x + i % 3 * 8 - 8, y + i * step, size)));
}
