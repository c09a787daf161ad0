/*
 * Tells of a king who looks for his hat, to teach h, i, j and k in the scenes V1 to V8. Helpers
 * such as King, House, Door and Hall build the figures and places that the scenes share. Paint
 * registers the drawn pictures when the module loads, under the names the scenes ask for later.
 * Within a page, later children cover earlier ones, and a change is made of two pictures: one
 * leaves at the moment when the other appears. Many lists are matched only by position, lines with
 * pages or letters with scenes, so their orders must stay in step.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The king looks for his hat: h, i, j and k.</summary>
public sealed class C2_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The king's hat", "🎩");

    /// <summary>
    /// The fifth, sixth and eighth entries, Theatre, Garden and Meadow, are also the places that
    /// V5, V6 and V8 name for themselves, so a change here has to be made there as well.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Hills,
        Place.Theatre,
        Place.Garden,
        Place.Castle,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox"];

    /// <summary>
    /// Scenes make the king here and not with Friend alone, because his figure needs the voice
    /// "dad", the name under which his lines are spoken in V1, V7 and V8. Friend must return a node
    /// that has an Actor, or setting the voice fails.
    /// </summary>
    static Node King(float x, Pose pose = Pose.Stand, float size = 1.1f, float y = Ground, Sprite? wears = null)
    {
        var king = Friend("🤴🏻", x, pose, size, y, wears: wears);
        king.Get<Actor>()!.Voice = "dad";
        return king;
    }

    /// <summary>
    /// Colours the hands and the drops. The stains in V4 carry the same value inside the picture
    /// name "spill #E83360", so a new colour has to be written there too. The jars have colours of
    /// their own.
    /// </summary>
    static readonly Color jam = "#E83360";

    // A piece of a place whose foot is at y.
    static Node Built(string piece, float x, float y, float size = 1) => Furniture(piece, x, y + 80 * size, size);

    static Node Door(string piece, float x, float y, float size, float opens)
    {
        var door = Built(piece, x, y, size);
        (door.Position, door.Pivot) = (new(x - door.Width / 2, y), Vector2.Zero);
        // Makes the left foot of the door its hinge. The pivot goes to zero and the position moves
        // left by half the width, and the two belong together: a door 200 wide at x = 530 is now
        // placed at 430 and looks unmoved. With only one of them changed it would jump aside.
        door.Add(new SwingsOpen { At = opens });
        return door.Sounds("fx:pop", opens);
    }

    // Its door opens at the given moment, and somebody looks out.
    static Node House(float x, string who, float opens = 600, float size = 1)
    {
        // The figure comes after the open cottage and before the door, so the door hides it until
        // it swings. The default moment of 600 seconds keeps the door shut for as long as a page
        // is likely to last, which is how V2 and V8 get a house that waits to be tapped.
        var house = Group("little house", x, Ground, 0, 0,
            Built("open cottage", 0, -16, 1.25f),
            Friend(who, 0, Pose.Wave, who == "fox" ? .46f : .66f, 4).Feels(Feeling.Laughs),
            Door("cottage door", 0, 2, 1.25f, opens));
        // Cottage, figure and door are placed at full size and scaled together, so that the door
        // still fits its frame at .62 or 1.25.
        house.Scale = new(size);
        return house;
    }

    // One drop after the other.
    static Node[] Drips(float x, float y, float at) =>
    [
        .. new[] { at, at + .8f, at + 1.6f }.Select(t => Oval(x, y, 30, 42, jam).Appears(t).Moves(x, y - 190, t, .4f).Grows(.1f, t + .2f, .2f).Leaves(t + .4f)),
    ];

    // The king's hall: his throne, and what hangs on the wall.
    static Node Hall(float throne, params IEnumerable<Node> walls) => Group("hall", 0, 0, 1924, 1084,
        [new Still(), new Picture("scenery/castle hall") { Touchable = false }, .. walls, Built("throne", throne, -290, .95f)]).Floating();

    /// <summary>
    /// A call with one number, such as Hall(-1400), lands here and not in the overload above,
    /// because C# prefers a method that needs no expanded params. It therefore gets the windows
    /// too. With -1400 the throne stands beyond the left edge, which is at -962, and so out of
    /// sight.
    /// </summary>
    static Node Hall(float throne = -770) => Hall(throne, Windows());

    /// <summary>
    /// New nodes at each call, since several pages hang up the same set. The banners at -295 and
    /// 295 hang halfway between windows that are 590 apart.
    /// </summary>
    static Node[] Windows() =>
    [
        .. SideBySide(3, 590).Select(x => Built("castle window", x, -80, .95f)),
        Built("red banner", -295, 20, .95f),
        Built("blue banner", 295, 20, .95f),
        Built("candles", 850, -60),
    ];

    /// <summary>
    /// The glow is a sheet of orange over the whole hall, with an alpha of 62 out of 255. It is
    /// part of the background, so figures that a page adds after it keep their own colours. Without
    /// an argument the throne is out of sight.
    /// </summary>
    static Node ByCandlelight(float throne = -1400) => AsOne(Hall(throne, Windows()), Box(0, 0, 1924, 1084, 0, new Color(255, 128, 40, 62)).Floating());

    /// <summary>
    /// Each entry pairs two spoken lines with the page they belong to. Changes hang on equal times:
    /// the hat leaves the king's thought at 4.6, when the question mark comes and he begins to cry.
    /// In the kitchen one king leaves at 2 and one with red hands appears at 2. He is listed
    /// between "jam" and "jam before the hat", which have the same place and size, so his hand
    /// seems to come out of the jar. Move him in the list and that is lost.
    /// </summary>
    public Node V1() => Story(
        ([("dad", "I'm the king. Do you have my hat?"), ("pip", "No, I don't. Where is it?")],
            Page(Place.Castle,
                Friend("mouse", 230, Pose.UseATelescope, .9f, -270).FacingRight(),
                King(-420, Pose.Think, 1.1f, -335).Feels(Feeling.Worried).Looks(8).Does(Pose.Cry, 4.6f),
                Group("thought", 20, 330, 0, 0,
                    Pill("puff", -170, -150, 46, 40, Color.White),
                    Pill("puff", -130, -105, 74, 62, Color.White),
                    Pill("cloud", 0, 0, 330, 290, Color.White),
                    Pic("🎩", 0, 0, 230).Leaves(4.6f),
                    Pic("❓", 0, 0, 220).Comes(4.6f)).Comes(.8f),
                Friend("pip", 620, Pose.Stand, 1.75f, -640).Looks(-8).Does(Pose.Think, 4.6f))),
        ([("pip", "Is it in the little house?"), ("fox laughs", "No! It's only me in here!")],
            Page(Place.Hills,
                House(470, "fox", 2.4f, 1.25f),
                King(140, Pose.Knock, .95f, -340).AtIt().Looks(8).Leaves(2.5f),
                King(-30, Pose.Fall, .95f, -340).Feels(Feeling.Surprised).Appears(2.5f),
                Friend("pip", -560, Pose.Point, 1.8f, -660).Looks(8).Does(Pose.Laugh, 2.8f))),
        ([("dad", "Is it in the jam?"), ("pip laughs", "Oh! Now your hand is red!")],
            Page(Place.Kitchen,
            [
                Friend("pip", 640, Pose.Laugh, 1.75f, -630).Looks(-8),
                Big("jam", 170, -130, 560),
                King(-270, Pose.Point, 1.05f, -335).Looks(8).Feels(Feeling.Happy).Leaves(2),
                King(-300, Pose.Wave, 1.05f, -335).Dressed(hands: jam).Feels(Feeling.Surprised).Feels(Feeling.Yummy, 4.6f).Appears(2),
                Pic("jam before the hat", 170, -130, 560),
                .. Drips(-80, 60, 2.3f),
            ])),
        // Below the castle.
        ([("fox", "I have a key! What is it for?"), ("dad", "It's for my big box. Open it!")],
            Page(Place.Cave,
                King(-560, Pose.Point, 1, -320).Looks(8).Feels(Feeling.Surprised).Does(Pose.Jump, 3.8f).Feels(Feeling.Laughs, 3.8f),
                Big("chest", -60, -130, 600).Wobbles(6, 3).Leaves(3.6f),
                Big("open chest", -60, -130, 600).Appears(3.6f).Sounds("fx:pop", 3.6f),
                Pic("🎩", -60, 0, 330).Appears(3.6f).Moves(-60, 400, 3.6f, .4f).Turns(360, 3.6f, .8f).Moves(-60, 300, 4, .3f),
                Friend("fox", 1250, Pose.Hold, 1.7f, -650, holds: "🔑").Walks(560).Does(Pose.Cheer, 3.8f))),
        ([("pip happy", "h, h, hat! Here is your hat!"), ("mouse", "Shh! A little insect sleeps in it.")],
            Page(Place.Castle,
                Hall(-1400, Windows()),
                King(-530, Pose.Cheer, 1, -320).Looks(8, 5).Feels(Feeling.Laughs).Feels(Feeling.Surprised, 3.2f).Does(Pose.Mouth, 3.6f),
                Friend("pip", 380, Pose.Cheer, 1.4f, -230).Looks(-8, 5),
                Big("🎩", 0, -220, 640).Turns(180, .1f, .4f).Leaves(.5f),
                Big("hat upside down", 0, -250, 760).Appears(.5f),
                Big("sleeping insect", 0, 0, 300).Comes(3.2f),
                Big("💤", 190, 190, 170).Comes(3.6f),
                Friend("mouse", 730, Pose.Mouth, 1.9f, -640).Looks(-8))),
        ([("dad", "Good night, little insect. I can wait."), ("pip", "You are a good king!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                King(-60, Pose.Wave, 1, -300).Looks(8, 4).Feels(Feeling.Happy).Does(Pose.Clap, 4).Feels(Feeling.Laughs, 4).Looks(-8, 0, 4),
                Furniture("bed", 180, -444, 2),
                Pic("hat upside down", 470, 45, 430).Floating(),
                Pic("sleeping insect", 470, 175, 190),
                Big("💤", 620, 330, 160),
                Friend("pip", -610, Pose.Clap, 1.8f, -660).Looks(8).Does(Pose.Cheer, 4),
                Big("❤️", -340, 330, 170).Comes(4))));

    /// <summary>
    /// Name ties the parts of V2 together: it chooses the place and the case in Shows, it is the
    /// answer that is expected, and it must be the name of a Spot in AtTheGate. Its first character
    /// is the letter on the panel, so it can't be empty. Line is spoken on the thing's own page,
    /// Question at the gate.
    /// </summary>
    static readonly (string Name, Sprite Picture, string Line, string Question)[] things =
    [
        ("hat", "🎩", "h, h, hat. The king has a hat.", "What does the king put on his head?"),
        ("house", "🏠", "h, h, house. The mouse has a house.", "Where does the mouse live?"),
        ("insect", "little insect", "i, i, insect. It's a little insect.", "It's small, and it can fly. What is it?"),
        ("jam", "jam", "j, j, jam. I like red jam.", "It's red and sweet. What is it?"),
        ("key", "🔑", "k, k, key. I have a key.", "The door is closed! What do we need?"),
        ("king", "🤴🏻", "k, k, king. He is our king.", "Who lives in the castle?"),
    ];

    public Node V2()
    {
        // Five for the six things, so it follows the table when an entry is added.
        var part = new C2_L04_V2 { introSectionCount = things.Length - 1, rightAudio = "fx:right" };
        // Asks for hat, key, jam, insect, house and king, in that order. The hat has to come
        // before the insect, because the insect ends its flight on the hat that the king already
        // wears by then.
        int[] asked = [0, 4, 3, 2, 1, 5];
        part.answerList = [.. asked.Select(i => things[i].Name)];
        // Twelve lines in one list: six to introduce the things, in the order of the table, and
        // then six questions in the order of asked. The answers above follow that order too, so
        // question and answer meet by position.
        Tell(part, [.. things.Select(t => t.Line), .. asked.Select(i => things[i].Question)]);
        // Six pages, one for each thing, and the gate as the seventh. The page's place hangs on
        // the name, and a name that isn't listed gets the castle.
        return Scene(part,
        [
            .. things.Select(t => Page(t.Name switch { "house" or "insect" => Place.Hills, "jam" => Place.Kitchen, _ => Place.Castle },
            [
                .. Shows(t.Name),
                Panel("letter", -480, 270, 250, 250, Color.White, new Springy(), Text(t.Name[..1], 190, 0, 5, 240, 240, Color.Purple, weight: 800)),
            ])),
            Later(Page(new Backdrop(Place.Castle, Mood.Evening), AtTheGate())),
        ]);
    }

    // Each thing that is found helps the king, and stays with him.
    static Node[] AtTheGate()
    {
        // Shared by the king's own spot and by what flies to him. The hat lands at -480 and the
        // insect at -410, so all of them move along when this changes.
        const float king = -480;
        // Hat, Key, Insect and Jam are functions because each is needed twice: as it waits in its
        // spot, and as the start of what happens when it is found. Both begin at the same place,
        // so nothing jumps at the change.
        static Node Hat() => Pic("🎩", 326, 400, 230);
        static Node Key() => Pic("🔑", -200, -240, 240);
        static Node Insect() => Pic("little insect", 30, 190, 170);
        static Node Jam() => Pic("jam", 290, -220, 280);
        // The king's spot comes first, so that the hat and the insect are drawn over him when they
        // reach him. The key shows how the times fit: it flies from .1 to .7, turns until .9, and
        // leaves at 1, when the open gate and the cake appear with a pop.
        return
        [
            Spot("king", king, -90, 300, 500, King(king, Pose.Stand, .95f).Feels(Feeling.Happy).Looks(8), King(king, Pose.Clap, .95f).Feels(Feeling.Laughs)),
            Spot("key", -200, -240, 240, 240, Key(), Built("open gate", 0, -214).Appears(1), Big("🎂", 0, -120, 170).Appears(1),
            Key().Moves(80, -70, .1f, .6f).Turns(90, .7f, .2f).Sounds("fx:pop", 1).Leaves(1)),
            Spot("house", 710, -140, 420, 440, House(710, "mouse", size: .62f), House(710, "mouse", .2f, .62f)),
            Spot("jam", 290, -220, 280, 280, Jam(), Friend("pip", 420, Pose.Eat, .8f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.2f),
            Jam().Bobs(0, 70, .1f, .2f)),
            Spot("hat", 326, 400, 240, 230, Hat(), Hat().Moves(-330, 480, .1f, .4f).Moves(king, 335, .5f, .3f).Sounds("fx:pop", .8f)),
            // It has found the hat, too.
            Spot("insect", 30, 190, 190, 190,
                Insect(),
                Insect().Moves(150, 440, .1f, .5f).Moves(-200, 300, .6f, .5f).Moves(king + 70, 300, 1.1f, .5f).Grows(.6f, 1.1f, .5f)),
        ];
    }

    // Mouse does what she tells.
    static Node[] Shows(string thing) => thing switch
    {
        "hat" =>
        [
            Hall(-1400, Windows()),
            King(60, Pose.Hold, 1.05f, -350).Looks(0, -8).Feels(Feeling.Surprised).Does(Pose.Dance, 2.2f).Feels(Feeling.Laughs, 2.2f),
            Friend("mouse", 620, Pose.PointUp, 1.9f, -620).Feels(Feeling.Happy).Looks(-8).Does(Pose.Clap, 2.2f),
            Pic("🎩", 60, 860, 360).Moves(60, 330, 1.2f, .6f).Sounds("fx:pop", 1.8f).Wobbles(8, 1.9f),
        ],
        "house" => [House(300, "mouse", 1.3f, 1.1f), Friend("pip", -330, Pose.Wave, 1.7f, -690)],
        "insect" =>
        [
            Friend("mouse", -200, Pose.Eyes, 1.9f, -620).Looks(8, 3).Feels(Feeling.Surprised, 1.6f),
            Pic("🌼", 480, -200, 640),
            Pic("little insect", 800, 300, 230).Moves(560, 120, .6f, 1).Moves(480, -60, 1.7f, .7f),
        ],
        "jam" =>
        [
            Friend("mouse", -60, Pose.Eat, 1.7f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
            Big("jam", 430, -110, 450),
            .. Drips(120, -60, .6f),
        ],
        // She takes it out again, and shows it.
        "key" =>
        [
            Hall(-1400, [Built("archway", 530, Wall, 1.2f), Built("red banner", 200, 20), Built("candles", 860, 0)]),
            Friend("bear", 530, Pose.Cheer, .7f, Wall + 14).Feels(Feeling.Laughs),
            Door("castle door", 530, Wall + 5, 1.2f, 1.1f),
            Friend("mouse", -240, Pose.PointUp, 2.1f, -650).Feels(Feeling.Proud),
            Pic("🔑", 0, 200, 380).Moves(640, 20, .2f, .3f).Turns(90, .6f, .3f).Moves(0, 200, 1.2f, .4f).Turns(0, 1.2f, .4f).Wobbles(8, 1.7f),
        ],
        _ => [Hall(), King(650, Pose.Wave, 1, -290).Looks(-8).Feels(Feeling.Happy).Does(Pose.Bow, 2), Friend("mouse", -250, Pose.Bow, 1.6f, -320)],
    };

    // Doors stand at the wall, and so does who is behind them.
    const float Wall = -200;

    /// <summary>A closed door, and who is behind it.</summary>
    static Node Door(string letter, float x, float size, params Node[] inside) => Spot(letter, x, Wall + 260 * size, 320 * size, 520 * size,
        Built("castle door", x, Wall + 4, size),
        Group("open", x, Wall + 12, 0, 0,
            Cut("M -112 0 H 112 L 210 170 H -210 Z", 0, "#FFD978B0", "#FFD97800").Floating(),
            Group("inside", 0, -Ground, 0, 0, inside)).Sized(size),
        Door("castle door", x, Wall + 4, size, 0));

    // Behind the doors of the castle. Whoever opens three wrong ones has to look behind the next.
    public Node V3()
    {
        // The least of all has the largest door.
        (string Letter, float X, float Size, string Line, string Found, Node[] Inside)[] doors =
        [
            ("h", -390, 1, "h, h … Where is my hat?", "h, h, hat! It can walk!",
                [
                    Friend("mouse", 0, Pose.Walk, .85f).Does(Pose.Dance, 1.4f),
                    Pic("🎩", 0, -35, 300).Bobs(0, 40, .3f).Bobs(0, 40, .9f).Moves(0, 75, 1.6f, .5f),
                ]),
            ("i", 10, 1.22f, "Bzz! i, i … Who is behind the i?", "i, i, insect! Hello, little insect!",
                [
                    // Its own feast.
                    Cut("M -112 0 V -330 A 112 112 0 0 1 112 -330 V 0 Z", 0, "#FFE9A0", "#FF9E5E").At(0, Ground).Floating(),
                    .. SideBySide(2, 150).Select((x, i) => Balloons.Full(Strong[i * 2], x, 45, 90)),
                    Pic("little insect", 0, -110, 225).Wobbles(14, .3f).Wobbles(14, 1).Wobbles(14, 1.7f),
                    Pic("👑", 0, -8, 125).Bobs(0, 26, .3f).Bobs(0, 26, 1).Bobs(0, 26, 1.7f),
                    Pic("🥁", 0, -258, 185).Wobbles(8, .3f).Wobbles(8, 1).Wobbles(8, 1.7f),
                ]),
            ("j", 375, .8f, "Open the door with j, please!", "j, j, jam! Pip likes jam!",
                [Friend("pip", 0, Pose.Eat, .95f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy), Pic("jam", 80, -265, 190).Wobbles(8, .4f)]),
            ("k", 715, 1.05f, "k, k … Who sleeps behind the k?", "k, k, king! Good morning, king!",
                [King(0, Pose.Sleep, .6f).Does(Pose.Jump, .6f).Does(Pose.Wave, 1.6f), Pic("💤", 90, 90, 110).Leaves(.6f)]),
        ];
        var part = new C2_L04_V3 { wrongMaxCount = 2 };
        // Items and doors run parallel to the table above, so index i means the same letter in
        // both. The identifier is the letter that Ask gives as the answer, and Found is kept as
        // text and as sound.
        part.items = [.. doors.Select(d => new TapItem { _identifier = d.Letter, right_answer = d.Found, right_clip = Spoken(d.Found) })];
        part.itemObjs = [.. doors.Select(d => Door(d.Letter, d.X, d.Size, d.Inside))];
        // Index 1 is the door of the i, the largest at 1.22. Whoever reorders the table has to
        // change this number with it.
        part.itemObjs[1].Nearer(1.25f, 65);
        // Asks for j, h, k and i, in another order than the doors stand. The line and the answer
        // are taken from the same row, so they can't drift apart.
        part.problems = [.. new[] { 2, 0, 3, 1 }.Select(i => Ask(doors[i].Line, doors[i].Letter))];
        // The dark blue sheet lies over the hall only. Archways, doors, letters and the fox come
        // after it and stay bright. The archways are built from the same x and size as the doors,
        // so each door fits its arch, and each sign hangs higher over a larger door: at 345 for
        // the h and about 465 for the i.
        return On(Place.Castle, Scene(part,
        [
            Hall(-1400),
            Box(0, 0, 1924, 1084, 0, new Color(38, 28, 92, 165)).Floating(),
            .. doors.Select(d => Built("archway", d.X, Wall, d.Size)),
            .. part.itemObjs,
            .. doors.Select((d, i) => Group("letter", d.X, Wall + 545 * d.Size, 0, 0,
                Oval(0, 0, 150, 150, "#FFE08A", "#E0A23C"),
                Oval(0, 0, 126, 126, Strong[i].Lighter(.1f), Strong[i]),
                Text(d.Letter, 100, 0, 5, 140, 140, Color.White, weight: 800))),
            Friend("fox", -790, Pose.Hold, 1.6f, -690, "🕯️", "nightcap"),
        ]));
    }

    /// <summary>A picture of a comic. Its line is spoken when its words come.</summary>
    static Node Strip(int column, Backdrop place, string who, string line, params Node[] figures)
    {
        // The figures have a group to themselves so that the zoom of 1.12 enlarges them but not
        // the place behind them.
        var drawing = Group("drawing", 0, 0, 0, 0, figures);
        drawing.Zoom = 1.12f;
        // Columns 0, 1 and 2 lie at -620, 0 and 620, with the size of 600 by 780 that Paint gives
        // the frames of its comic pages. Only so does an opened picture cover its seal exactly.
        // The mask cuts off figures that reach beyond the picture, and the white edge comes last
        // to lie over them.
        return Later(Group("picture", -620 + column * 620, 45, 600, 780,
            new Mask { Radius = 50 },
            new PopUp(),
            new Node("view") { With = { place } }.Fill(),
            drawing,
            new Node("edge") { With = { new Shape
            {
                Color = Color.Clear,
                Radius = 50,
                Border = 14,
                BorderColor = Color.White,
                Touchable = false,
            } } }.Fill()).Sounds(Spoken(line, who), 1));
    }

    /// <summary>
    /// Runs when the module loads, before a scene can ask for one of these names. A name here and
    /// the name in a scene have to agree letter by letter, because nothing else connects them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // What hasn't been told yet lies under the king's seal, and its place shines through the paper.
        foreach (var (name, places) in new (string, Backdrop[])[]
        {
            ("comic page 1", [new(Place.Castle), new(Place.Hills), new(Place.Meadow)]),
            ("comic page 2", [new(Place.Kitchen), new(Place.Garden), new(Place.Garden, Mood.Night)]),
        })
        {
            // One page with three frames. The places in the list above repeat the order in V4's
            // comic, so the paper shows through to the place of the picture that will lie there.
            // At night the paper is much thinner, with an alpha of 0x38 instead of 0xA0, or the
            // dark place would look pale.
            Sprite.Paint(name, 1024, () => Group("", 0, 0,
                // Painted pictures are drawn a little smaller than they are, for the sake of their shadows.
                World.Width * .92f, World.Width * .92f,
                SideBySide(3, 620).Select((x, i) => Group("frame", x, 45, 600, 780,
                    new Mask { Radius = 50 },
                    new Node("view") { With = { new Backdrop(places[i].Place, places[i].Mood) } }.Fill(),
                    new Node("paper") { With = { new Shape { Color = places[i].Mood == Mood.Night ? "#FFFBF138" : "#FFFBF1A0", Radius = 50, Border = 14, BorderColor = "#E9C46A" } } }.Fill(),
                    Box(0, 0, 600, 74, 0, "#F2668A", "#D93A66"),
                    Box(0, 29, 600, 8, 0, "#FFD97A"),
                    Box(0, -29, 600, 8, 0, "#FFD97A"),
                    Oval(0, 0, 236, 228, "#E8476A", "#B3223F"),
                    Oval(0, 0, 180, 174, "#C42C4E", "#DE4468"),
                    Pic("👑", 0, 4, 140)))));
        }
        // An open jar. What falls into it lies between the two pictures.
        Sprite.Paint("jam", 512, canvas => Jar(canvas, isWhole: true));
        // The same jar without its far rim and surface. Since both are drawn in the same
        // coordinates, a scene can lay them at one place and size with the king, Pip or the hat
        // between them.
        Sprite.Paint("jam before the hat", 512, canvas => Jar(canvas, isWhole: false));
        Sprite.Paint("little insect", 512, canvas => Insect(canvas, isAwake: true));
        Sprite.Paint("sleeping insect", 512, canvas => Insect(canvas, isAwake: false));
        // Who is in the hat lies between its two pictures, too.
        Sprite.Paint("hat upside down", 512, canvas => UpsideDown(canvas, isWhole: true));
        // The front part of the hat above. V5 lays it over the king at the same place and size, so
        // that he looks out of the hat.
        Sprite.Paint("hat before the king", 512, canvas => UpsideDown(canvas, isWhole: false));
        for (var i = 0; i < 5; i++)
        {
            // Copied into a variable of this round, because the painter below captures it. The
            // counter i is one variable for the whole loop, so a painter that read it later could
            // find it changed.
            var color = Strong[i];
            // TallHat takes the number modulo 5 and the last page of V8 uses 0 to 3, so these five
            // names are enough for any number of hats. The white band comes last, over the lower
            // end of the tube.
            Sprite.Paint($"tall hat {i}", 256, () => Group("", 0, 0, 300, 300,
                Oval(0, -90, 290, 80, color.Lighter(.1f), color.Darker(.15f)),
                Box(0, 15, 170, 210, 26, color.Lighter(.2f), color),
                Box(0, -58, 172, 40, 8, Color.White)));
        }
    }

    /// <summary>
    /// One drawing for both insects, so that they match except for the eyes. It is built from back
    /// to front: legs and feelers, body, spots, head, and then the face.
    /// </summary>
    static void Insect(SKCanvas canvas, bool isAwake)
    {
        // Two half arcs make the circle, since a single arc back to its start would not be drawn.
        // The numbers are written into the path as text in the current culture. All of them are
        // whole here, so no decimal comma can get into the path.
        static string Ball(float x, float y, float radius) => $"M {x - radius} {y} a {radius} {radius} 0 1 1 {radius * 2} 0 a {radius} {radius} 0 1 1 {-radius * 2} 0 Z";
        // side is -1 for the left and 1 for the right, so each number is a distance from the
        // middle at 256. A leg starts at 136 or 376, within the body, and ends at 58 or 454,
        // outside it.
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var y in new[] { 290, 355, 420 }) Drawn.Line(canvas, $"M {256 + side * 120} {y} q {side * 50} -10 {side * 78} 26", "#4A3B57", 22);
            Drawn.Line(canvas, $"M {256 + side * 44} 110 Q {256 + side * 56} 50 {256 + side * 100} 44", "#4A3B57", 13);
            Drawn.Fill(canvas, Ball(256 + side * 106, 46, 20), "#FF8FA3", "#E83360");
        }
        // Filled after the legs, to hide where they begin.
        Drawn.Fill(canvas, Ball(256, 322, 168), "#FF6A5E", "#D9213F");
        Drawn.Line(canvas, "M 256 250 V 484", "#8E1430", 9);
        // Four spots on each side, given as distance from the middle, height and radius. The one
        // nearest the rim, at (120, 392), reaches about 159 from the middle of the body, whose
        // radius is 168, so none sticks out.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, radius) in new[] { (104, 300, 27), (62, 374, 30), (120, 392, 20), (52, 446, 18) })
                Drawn.Fill(canvas, Ball(256 + side * x, y, radius), "#4A3B57", "#2E2440");
        // Covers the top of the body and the lower ends of the feelers, which start at y = 110,
        // below the top of the head.
        Drawn.Fill(canvas, "M 134 190 C 134 60 378 60 378 190 C 378 300 134 300 134 190 Z", "#5C4B6E", "#372B48");
        foreach (var side in new[] { -1, 1 })
        {
            var eye = 256 + side * 50;
            // Open eyes have a pupil turned 6 towards the middle and a glint shifted 7 to the
            // right in both, as if from one light. A sleeping eye is one curve, 56 wide, around
            // the same middle.
            if (isAwake)
            {
                Drawn.Fill(canvas, Ball(eye, 176, 36), "#FFFFFF", "#EEF3FF");
                Drawn.Fill(canvas, Ball(eye - side * 6, 180, 20), "#2B2140", "#1B1429");
                Drawn.Fill(canvas, Ball(eye - side * 6 + 7, 172, 7), "#FFFFFF", "#FFFFFF");
            }
            else Drawn.Line(canvas, $"M {eye - 28} 176 q 28 26 56 0", "#FFFFFF", 10);
            Drawn.Fill(canvas, Ball(256 + side * 84, 220, 17), "#FF8FA3", "#F2708C");
        }
        Drawn.Line(canvas, "M 228 222 Q 256 250 284 222", "#FFFFFF", 10);
    }

    /// <summary>
    /// Draws the hat with its opening at the top. Without isWhole only what lies nearer than the
    /// opening is drawn, so that a figure painted before this picture still shows above the edge.
    /// </summary>
    static void UpsideDown(SKCanvas canvas, bool isWhole)
    {
        Drawn.Fill(canvas, "M 116 150 H 396 L 376 440 Q 256 500 136 440 Z", "#55496B", "#2B2338");
        Drawn.Fill(canvas, "M 117 170 H 395 L 390 262 Q 256 310 122 262 Z", "#F2547A", "#C4304F");
        // The first arc is the near edge of the brim. The whole hat closes it with the far edge.
        // The front part goes back along the near side of the opening, from 408 to 104, and so
        // stays a narrow crescent.
        Drawn.Fill(canvas, $"M 16 140 A 240 84 0 0 0 496 140 {(isWhole ? "A 240 84 0 0 0 16 140" : "L 408 136 A 152 50 0 0 1 104 136")} Z", "#6B5D85", "#43385A");
        // The dark inside comes last, because the body and the band start at y = 150 and 170 and
        // reach into the opening, which ends at 186.
        if (isWhole) Drawn.Fill(canvas, "M 104 136 A 152 50 0 0 0 408 136 A 152 50 0 0 0 104 136 Z", "#120C1C", "#2E2440");
    }

    /// <summary>
    /// Draws the jar from back to front. All that lies behind the contents hangs on isWhole; the
    /// glass, the label and the near rim are in both pictures.
    /// </summary>
    static void Jar(SKCanvas canvas, bool isWhole)
    {
        if (isWhole) Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 1 406 96 A 150 40 0 0 1 106 96 Z", "#FF7F9C", "#DE3560");
        Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 0 406 96 Q 412 128 440 150 V 440 Q 440 492 388 492 H 124 Q 72 492 72 440 V 150 Q 100 128 106 96 Z",
            "#F04A72", "#C91F4A");
        // Short strokes of 9, spread over the jam. They are drawn before the label, which hides
        // any part that would lie beneath it.
        foreach (var (x, y) in new[] { (112, 210), (404, 240), (106, 380), (410, 400), (150, 456), (340, 462), (250, 168) })
            Drawn.Line(canvas, $"M {x} {y} v 9", "#FFE08A", 11);
        Drawn.Line(canvas, "M 106 96 A 150 40 0 0 0 406 96", "#DDF3FF", 18);
        // The far half of the rim. In the front picture it would run across the hat or the figure
        // that is in the jar, so it is left out.
        if (isWhole) Drawn.Line(canvas, "M 106 96 A 150 40 0 0 1 406 96", "#DDF3FF", 18);
        Drawn.Line(canvas, "M 330 140 V 178", "#FF7F9C", 34);
        // The label spans 128 to 384 across, so the berry, 176 wide from 168, sits in its middle.
        Drawn.Fill(canvas, "M 152 208 H 360 Q 384 208 384 232 V 410 Q 384 434 360 434 H 152 Q 128 434 128 410 V 232 Q 128 208 152 208 Z", "#FFFFFF", "#FFF3F7");
        ((Sprite)"🍓").Paint(canvas, SKRect.Create(168, 232, 176, 176));
    }

    /// <summary>
    /// A comic of six pictures on two pages. In the kitchen the hat falls between the two jar
    /// pictures and so sinks into the jam. The splash sounds at 1, the drops rise until 1.3 and
    /// fall until 1.7, and at that moment they leave and the stains appear. The places must keep
    /// the order of the two lists in Paint, where the covered frames are drawn.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Backdrop Place, Node[] Figures)[] comic =
        [
            ("mouse", "The king has a new hat.", new(Place.Castle),
                [King(-70, Pose.Clap, .88f, -500).Looks(0, -8), Pic("🎩", -70, 170, 300), Friend("mouse", 200, Pose.PointUp, 1.05f, -540).Looks(-8, -5)]),
            ("mouse", "Here comes the wind!",
                new(Place.Hills),
                [
                    Pic("blowing-cloud", -150, 240, 330).Wobbles(6, .6f),
                    King(-110, Pose.Run, .85f, -420).Looks(8, -8).Feels(Feeling.Surprised),
                    Figure("🎩", -60, 200, 270).Moves(150, 210, .8f, 1.5f).Turns(-50, .8f, 1.5f),
                ]),
            ("mouse", "It falls on a house.",
                new(Place.Meadow),
                [
                    Built("cottage", 20, -300, .95f),
                    Figure("🎩", 60, 360, 240).Moves(20, 270, .4f, .8f).Turns(-8, 1.2f, .2f),
                    Friend("mouse", -160, Pose.Head, .95f, -450).Looks(5, -8).Feels(Feeling.Surprised),
                ]),
            ("mouse", "It falls into the jam!",
                new(Place.Kitchen),
                [
                    Pic("jam", 0, -120, 500),
                    Figure("🎩", 0, 400, 260).Moves(0, 95, .4f, .7f).Turns(14, .4f, .7f).Sounds("fx:splash", 1),
                    Pic("jam before the hat", 0, -120, 500),
                    .. SideBySide(6, 84).Select((x, i) => Oval(x * .5f, 100, 30 + i % 3 * 14, 38 + i % 3 * 16, jam).Appears(1).Moves(x * 1.1f, 290 - Math.Abs(x) * .7f + i % 2 * 40, 1, .3f).Moves(x * 1.2f, -330, 1.3f, .4f).Leaves(1.7f)),
                    Pic("spill #E83360", -190, -335, 190).Appears(1.7f),
                    Pic("spill #E83360", 185, -320, 240).Appears(1.7f),
                ]),
            ("snail", "I like jam! Yum, yum!",
                new(Place.Garden),
                [
                    Pic("spill #E83360", 60, -215, 400),
                    Pic("🎩", 80, -40, 360),
                    Oval(-30, -160, 30, 70, jam), Oval(90, -180, 34, 90, jam), Oval(190, -160, 30, 70, jam),
                    Figure("little insect", -330, -220, 260).Moves(-125, -170, .5f, 1.4f).Wobbles(10, 2),
                ]),
            ("mouse", "And now it sleeps in the hat.",
                new(Place.Garden, Mood.Night),
                [Pic("🌙", -140, 260, 130), Pic("hat upside down", 0, -130, 500), Pic("sleeping insect", 0, 35, 210), Big("💤", 150, 210, 150).Comes(1)]),
        ];
        // One line for each picture, in the order in which Strip receives them. Strip also gets
        // the line, to speak it with the voice of Who.
        var part = new C2_L04_V4 { contentList = [.. comic.Select(c => c.Line)] };
        // Chunk cuts the six into pages of three, and number + 1 gives the names "comic page 1"
        // and "comic page 2". A seventh picture would ask for a third page, which Paint doesn't
        // make. The covered page is the first child, so the opened pictures lie over it.
        return On(Place.Paper,
            Scene(part,
                comic.Chunk(3).Select((page, number) => Group("page", 0, 0,
                    World.Width, World.Width,
                    [new Picture($"comic page {number + 1}") { Touchable = false }, .. page.Select((c, i) => Strip(i, c.Place, c.Who, c.Line, c.Figures))]))));
    }

    /// <summary>
    /// Reuses the song of another lesson, C3_L04_V5, and then rebuilds its buttons: each card
    /// becomes a flag with a letter, and each letter gets two small scenes that are played while it
    /// shines.
    /// </summary>
    public Node V5()
    {
        Node[] dancers =
        [
            King(-560, Pose.Cheer, .72f, -320),
            Friend("pip", -200, Pose.Cheer, .95f, -290),
            Friend("fox", 200, Pose.Cheer, .85f, -325),
            Friend("mouse", 560, Pose.Cheer, 1.05f, -300),
        ];
        (Sprite Picture, string Line)[] things = [("🎩", "h, h, hat."), ("little insect", "i, i, insect."), ("jam", "j, j, jam."), ("🔑", "k, k, key.")];
        var song = new C3_L04_V5();
        // Has to run before the loop below, which works on the buttons of this stage. The local
        // things holds the four sung words and hides the table of six that V2 uses.
        var scene = song.Stage("gallop", new(Place.Theatre), "pip", dancers, 0, ["Come and sing with me, my king!", "One more time, now sing along!"], things);
        // The words can be read, too.
        song.alphabet = [.. things.Select(t => t.Line)];
        // Button, line and scenes are matched by position, so things and the rows of Plays must
        // both run h, i, j, k. Zip stops at the shortest without an error, so a missing row would
        // leave a button as a plain card.
        foreach (var ((button, thing), plays) in song.a_btns.Zip(things).Zip(Plays()))
        {
            button.Node.Name = thing.Line;
            // The node is made smaller first and then moved by (85, 123) from where the stage had
            // put it, so the shift is added to the old place and doesn't replace it.
            button.Node.Scale = new(.8f);
            button.Node.Position += new Vector2(85, 123);
            foreach (var look in button.Node.Children) HangUp(look);
            // The scenes are put on the stage now and wait under Later. They are added before the
            // buttons, which are added again after this loop so that they stay in front.
            foreach (var play in plays) scene.Add(Later(play));
            // What it stands for is on the stage, so the letter has the flag to itself.
            var shines = button.Node["sel"];
            // HangUp has put the flag at index 0 of each look, so skipping one keeps the flag and
            // hides what was on the card. Before HangUp had run, the same line would spare the
            // wrong child.
            foreach (var small in shines.Children.Skip(1)) small.Hide();
            // The first character of the line is the letter: "h, h, hat." gives h. Added after the
            // hiding, or it would be hidden with the rest.
            shines.Add(Text(thing.Line[..1], 290, 0, 20, 300, 340, Color.White, weight: 800));
            // Needs two scenes in each row of Plays. With only one, plays[1] would throw.
            shines.Add(new FirstAndThen { First = plays[0], Then = plays[1] });
        }
        // The letters hang before all that is played.
        foreach (var button in song.a_btns) scene.Add(button.Node);
        // Index 0 moves the castle behind all that is already on the stage, although it is added
        // last.
        scene.Add(Built("castle", 0, -210, .6f)).Index = 0;
        return scene;
    }

    // What is played while a letter shines: first somebody has the thing, and the next time the thing has somebody.
    static Node[][] Plays()
    {
        // Frames each scene like a small theatre. The curtains and the pelmet come after the
        // figures and so cover them at the edges. At -1015 and 1015 the middles of the curtains
        // lie outside the picture, which ends at 962.
        static Node Play(Place place, params IEnumerable<Node> scene) => Page(place, [.. scene, Built("velvet", -1015, -620, 1.45f), Built("velvet", 1015, -620, 1.45f).Mirrored(), Built("pelmet", 0, 316)]);
        // One row for each letter in the order h, i, j, k, with the first scene and then the
        // second. Where somebody sits in the hat or the jar, the figure stands between the whole
        // picture and its front part, and both have the same numbers: 60, -330, 900 for the hat
        // and 110, -230, 620 for the jar.
        return
        [
            [
                Play(Place.Castle, Hall(-1400, Windows()),
                    King(-60, Pose.Cheer, 1.05f, -640).Looks(0, -8).Feels(Feeling.Laughs),
                    Pic("🎩", -60, 40, 360).Wobbles(9, .1f),
                    Friend("mouse", 450, Pose.Clap, 1.5f, -600).Looks(-8, -5).Feels(Feeling.Happy)),
                Play(Place.Castle, Hall(-1400, Windows()),
                    Pic("hat upside down", 60, -330, 900),
                    King(60, Pose.Cheer, .85f, -420).Feels(Feeling.Surprised),
                    Pic("hat before the king", 60, -330, 900),
                    Friend("mouse", -500, Pose.Laugh, 1.5f, -600).Looks(8)),
            ],
            [
                Play(Place.Garden,
                    Friend("pip", 0, Pose.Stand, 1.7f, -640).Looks(0, 4).Feels(Feeling.Surprised),
                    Pic("little insect", 0, -50, 180).Wobbles(12, .2f),
                    Pic("🌷", -480, -260, 430), Pic("🌼", 480, -240, 470)),
                Play(Place.Garden,
                    Pic("🌼", 40, -90, 600),
                    Pic("little insect", 40, 0, 280), Pic("👑", 40, 134, 165),
                    King(-400, Pose.Kneel, .85f, -320).Looks(8),
                    Friend("fox", 500, Pose.Kneel, .95f, -320).Looks(-8)),
            ],
            [
                Play(Place.Kitchen,
                    Friend("bear", -130, Pose.Eat, 1.5f, -640, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
                    Pic("jam", 380, -160, 430).Wobbles(6, .2f)),
                Play(Place.Kitchen,
                    Pic("jam", 110, -230, 620),
                    Friend("pip", 110, Pose.Cheer, 1.15f, -330).Feels(Feeling.Laughs),
                    Pic("jam before the hat", 110, -230, 620),
                    Friend("bear", -480, Pose.Head, 1.25f, -620).Looks(8).Feels(Feeling.Surprised)),
            ],
            [
                Play(Place.Castle,
                    Friend("mouse", 0, Pose.Cheer, 1, -335).Feels(Feeling.Effort),
                    Pic("🔑", 30, 120, 640).Turned(-45)),
                Play(Place.Castle,
                    Built("open gate", 0, -214),
                    Friend("bear", -260, Pose.Hold, 1.6f, -640, "🔑").Looks(8, 4).Feels(Feeling.Laughs),
                    Friend("mouse", 330, Pose.Laugh, .9f, -320).Looks(-8)),
            ],
        ];
    }

    // A letter is written on a flag instead of a card.
    static void HangUp(Node card)
    {
        // The card must have a Shape, whose colours go to the flag.
        var shape = card.Get<Shape>()!;
        // The flag takes the colours before the next line clears them; the other way round it
        // would be clear too. At index 0 it lies behind all else on the card, where the old
        // background was. A card without a second colour gets a pale yellow at the bottom.
        card.Add(Cut("M -150 -190 H 150 V 100 L 0 165 L -150 100 Z", 14, shape.Color, shape.Bottom ?? "#FFE9B8").At(0, 0)).Index = 0;
        (shape.Color, shape.Bottom, shape.Shadow) = (Color.Clear, null, 0);
    }

    // The king's tea in his garden, before the first letter and after each: whatever a letter has brought stays.
    static Node[] TeaInTheGarden()
    {
        // The hat and the insect are placed from this too, so they stay on his head when he is
        // moved.
        const float king = 410;
        // The hat's place once it has been found. The flight in the second state ends at the same
        // point, king and 290, so that the next state takes over without a jump. The same holds
        // for OnTheHat and the end of the insect's flight, at king + 60 and 350.
        static Node Hat() => Pic("🎩", king, 290, 210);
        static Node InTheTree() => Pic("🎩", 850, 330, 210).Turned(-14);
        static Node Key() => Pic("🔑", 655, 250, 190);
        static Node Insect() => Pic("little insect", 625, -70, 140);
        static Node OnTheHat() => Pic("little insect", king + 60, 350, 120);
        static Node Chest() => Pic("chest", 625, -210, 280);
        static Node Jam() => Pic("jam", 845, -270, 230);
        static Node Pip() => Friend("pip", 850, Pose.Eat, 1.15f, -350, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy);
        // This local King hides the method of the class, so that one has to be called by its full
        // name.
        static Node King(Pose pose) => C2_L04.King(king, pose, .9f, -300);
        // Five states: the garden at the start, and then one after each of h, i, j and k. Each
        // state is a whole picture with new nodes, so whatever was won before has to be listed
        // again in all the later ones. In the last the key turns until .9, and at 1 it leaves with
        // the closed chest, as the open one appears and the mouse rises from it.
        return
        [
            AsOne(King(Pose.Think).Feels(Feeling.Sad).Looks(8, -8), InTheTree(), Key(), Chest(), Insect(), Jam()),
            AsOne(Key(), Chest(), Insect(), Jam(), King(Pose.PointUp).Looks(8, -8).Does(Pose.Dance, 1).Feels(Feeling.Laughs, 1),
                InTheTree().Moves(620, 480, .1f, .4f).Moves(king, 290, .5f, .5f).Turns(0, .5f, .5f).Sounds("fx:pop", 1)),
            // It tickles his nose.
            AsOne(Key(), Chest(), Jam(), King(Pose.Stand).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.4f).Feels(Feeling.Laughs, 1.4f), Hat(),
                Insect().Moves(640, 200, .1f, .5f).Moves(king, 40, .6f, .6f).Moves(king + 60, 350, 2.4f, .5f)),
            AsOne(Key(), Chest(), King(Pose.Eat).Dressed(hands: jam).Feels(Feeling.Yummy), Hat(), OnTheHat(), Pip().Comes(.1f), Jam().Wobbles(8, .3f)),
            AsOne(Chest().Leaves(1), Big("open chest", 625, -210, 280).Appears(1),
                Group("flies", 625, -300, 0, 0,
                    [
                        .. InRows(4, 2, 105, 95, 85, 460).Select((at, i) => AsOne(Cord("#7C8AA8", 5, at, new(85, 290)), Balloons.Full(Strong[i], at.X, at.Y, 115))),
                        Friend("mouse", 0, Pose.PointUp, .85f, 0).Feels(Feeling.Laughs),
                    ])
                    .Appears(1).Moves(625, -110, 1, 1.6f),
                Key().Moves(625, -190, .1f, .6f).Turns(90, .6f, .3f).Sounds("fx:pop", 1).Leaves(1),
                King(Pose.Clap).Dressed(hands: jam).Looks(8, -8).Feels(Feeling.Laughs), Hat(), OnTheHat(), Pip(), Jam()),
        ];
    }

    /// <summary>
    /// Letters are written on a board, and the garden behind it changes with each letter that is
    /// done. Letter therefore passes two empty nodes where a picture of its own could go.
    /// </summary>
    public Node V6()
    {
        // What it brings is in the garden.
        static (string, string, string, Node, Node) Letter(string letter, string thing, string how) => (letter, thing, how, AsOne(), AsOne());
        var part = new C2_L04_V6();
        var scene = part.Papers(Place.Garden, Friend("fox", -750, Pose.Point, 1.15f, -330), tries: false,
            Letter("h", "hat", "Down. Up, over and down."),
            Letter("i", "insect", "Down. And a dot!"),
            Letter("j", "jam", "Down and round. And a dot!"),
            Letter("k", "key", "Down. In and out."));
        // The board is only as wide as a letter.
        var board = scene["blackboard"];
        (board.Size, board.Position) = (new(720, 800), new(-125, 90));
        // The board has just been made narrower and moved, so the paper is set back to the middle
        // of it.
        board["paper"].Position = default;
        (board.Get<Shape>()!.Color, board.Get<Shape>()!.Bottom) = ("#FFD97A", "#D99A32");
        // Made once and used twice below: the loop refers to the same nodes that are then put into
        // the scene.
        var tea = TeaInTheGarden();
        // The first item and the first state are skipped, since that state is the garden before a
        // letter is written. So the second item brings the second state, and so on. Later keeps
        // each state hidden until its letter is right.
        foreach (var (letter, then) in part.itemsList.Skip(1).Zip(tea.Skip(1))) letter["right"].Add(new ShowsAlone { Page = Later(then) });
        // All five states share one parent, among which ShowsAlone can show a single one. Index 0
        // puts tree and garden behind the board.
        scene.Add(AsOne(Built("cherry", 790, -190, 1.25f), AsOne(tea))).Index = 0;
        return scene;
    }

    /// <summary>
    /// The king has guests: six lines and six pages, matched by position, so a line that is added
    /// needs a page at the same place.
    /// </summary>
    public Node V7()
    {
        var part = new C2_L04_V7();
        // The word after the name, as in "fox worried", goes with the speaker. The king speaks as
        // "dad", the voice that King gives his figure.
        Tell(part,
            ("dad", "Come in, my friends! This is my house."),
            ("pip", "I have some jam for you!"),
            ("mouse", "Look, a ball! Can we play?"),
            ("dad", "Yes, we can! Catch it, Fox!"),
            ("fox worried", "Oh no! It's in your hat!"),
            ("dad laughs", "Ha ha! The insect can play, too!"));
        // The ball is timed by chained moves. On the fourth page it reaches the crown at .7, when
        // the bounce sounds, and jumps on at once. On the fifth it drops into the hat until 1, and
        // then the hat bobs. On the last the insect walks up to the ball from 1 to 1.7, throws
        // itself forward at 1.9, and the ball rolls off at 2.
        return Scene(part,
            Page(new Backdrop(Place.Castle, Mood.Rain),
                Built("open gate", 0, -214),
                Friend("fox", 1450, Pose.Run, .9f, -240).Looks(-8).Walks(-20).Does(Pose.Wave, 2.4f),
                Pic("☂️", -318, 299, 450),
                King(-560, Pose.PointUp, 1.3f, -640).Looks(8).Feels(Feeling.Laughs),
                Friend("mouse", 1700, Pose.Run, 1.4f, -430).Looks(-8).Walks(810).Does(Pose.Jump, 2.4f),
                Friend("pip", 1150, Pose.Run, 1.6f, -580).Looks(-8).Walks(520).Does(Pose.Bow, 2.4f)),
            Page(Place.Castle,
                ByCandlelight(-560),
                Friend("fox", 660, Pose.Clap, 1.05f, -270).Looks(-8),
                King(-560, Pose.Sit, .95f, -290).Looks(8).Dressed(hands: jam).Feels(Feeling.Yummy),
                Friend("pip", 500, holds: "jam", size: 1.9f, y: -650).Looks(-8).Walks(40, .1f)),
            // The ball is the page's second child.
            Page(Place.Castle,
                ByCandlelight(560),
                Later(Figure("⚽", 300, 620, 330).Moves(130, -200, 0, .25f).Moves(90, 150, .25f, .3f).Turns(300, 0, .6f)),
                King(560, Pose.Sit, .95f, -290).Looks(-8).Feels(Feeling.Surprised),
                Friend("mouse", -420, Pose.PointUp, 1.9f, -640).Looks(8).Does(Pose.Cheer, 1.6f)),
            Page(Place.Castle,
                ByCandlelight(),
                King(-480, Pose.Jump, 1.05f, -330).Looks(8, -5).Feels(Feeling.Laughs),
                // It jumps off his crown.
                Figure("⚽", -900, 420, 220).Moves(-480, 370, .1f, .6f).Moves(60, 430, .7f, .6f).Moves(330, 300, 1.3f, .6f).Turns(-360, .7f).Sounds("fx:bounce", .7f),
                Friend("fox", 480, Pose.PointUp, 1.35f, -330).Does(Pose.Jump, 1).Does(Pose.Fall, 2)),
            Page(Place.Castle,
                ByCandlelight(-620),
                King(-620, Pose.Sit, .95f, -300).Looks(8).Feels(Feeling.Surprised),
                Big("hat upside down", -40, -230, 660).Bobs(0, -24, 1, .12f),
                Figure("⚽", 400, 600, 300).Moves(-40, 400, .2f, .5f).Moves(-40, 10, .7f, .3f).Sounds("fx:bounce", .9f),
                Friend("fox", 600, Pose.Head, 1.7f, -640).Looks(-8, 4)),
            // It is stronger than it looks.
            Page(Place.Castle,
                ByCandlelight(),
                Friend("fox", 720, Pose.Laugh, 1.3f, -300).Looks(-8),
                Friend("mouse", 360, Pose.Jump, 1.25f, -260).Looks(-8),
                King(-520, Pose.SitOnTheGround, 1.1f).Looks(8).Feels(Feeling.Laughs),
                Big("🎩", -150, -240, 320).Turned(90),
                Pic("⚽", 60, -250, 210).Moves(330, -250, .5f, .6f).Turns(-200, .5f, .6f).Moves(700, -290, 2, .7f).Turns(-500, 2, .7f),
                Big("little insect", 60, -190, 330).Moves(190, -190, 1, .7f).Wobbles(-20, 1.9f)));
    }

    /// <summary>
    /// The height from which the hats are counted. It fits the king of HatStand, who sits at a size
    /// of .82; another size or pose needs another number.
    /// </summary>
    const float OnHisHead = 85;

    /// <summary>
    /// Hats lean by turns so that the pile looks unsteady: number 1 stands straight, 2 is 14 to the
    /// right, 3 is 14 to the left, and so on. Each is 39 higher than the one before, from 124 for
    /// the first to 475 for the tenth. The picture repeats after five, so 5 and 10 both take "tall
    /// hat 0".
    /// </summary>
    static Node TallHat(int number, float x) => Group($"hat {number}", x + number % 3 * 14 - 14, OnHisHead + number * 39, 0, 0, Pic($"tall hat {number % 5}", 0, 0, 180).Wobbles(9, .1f));

    // Who wears so many hats sits still.
    static Node HatStand(float x) => King(x, Pose.SitOnTheGround, .82f);

    /// <summary>
    /// Ten questions and ten hats: hat i carries the answer i, so an eleventh question would bring
    /// no hat. Each answer must be the name of one of the six spots, and four of the names are
    /// asked twice. In the sheep's spot the wind carries the hat from .3 on and drops it back at
    /// 5.9 for .5, so the sheep is happy at 6.4.
    /// </summary>
    public Node V8()
    {
        // The spot, the king and the pile of hats all take their x from here, so the pile stays
        // over his head.
        const float king = -520;
        // Kept in a variable because it both builds the quiz and is given to WithCounter. On the
        // last page four friends wear the hats 0 to 3 and six are left on the king, which makes
        // the ten of the closing line.
        var part = new CardQuizPart();
        // With every right answer the king wears one more hat.
        return WithCounter(part.LooksFor(Place.Meadow,
            [
                Built("castle", -60, -170, .42f),
                .. Enumerable.Range(1, 10).Select(i => TallHat(i, king).With(answer: i)),
            ],
            [
                Spot("house", 480, -20, 330, 370, House(480, "mouse", size: .62f).At(480, -205), House(480, "mouse", .1f, .62f).At(480, -205)),
                Spot("king", king, -130, 380, 420, HatStand(king), HatStand(king).Feels(Feeling.Laughs)),
                Spot("jam", -160, -210, 290, 290, Pic("jam", -160, -215, 290),
                    Friend("pip", -170, Pose.Eat, .95f, -290, "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.1f), Pic("jam", -160, -215, 290).Moves(-130, -230, .1f, .2f)),
                // The wind plays with it for a while.
                Spot("hat", 200, -190, 330, 330, AsOne(Friend("🐑", 200, Pose.Stand, .9f, -330), Pic("🎩", 230, -24, 220)),
                    Friend("🐑", 200, Pose.Stand, .9f, -330).Feels(Feeling.Surprised).Feels(Feeling.Happy, 6.4f),
                    Pic("blowing-cloud", -40, 330, 360).Comes(.1f).Wobbles(6, .5f).Wobbles(6, 2).Wobbles(6, 3.5f).Leaves(6),
                    Pic("🎩", 230, -24, 220).Moves(260, 270, .3f, .5f).Turns(-25, .3f, .5f).Moves(420, 350, .8f, 1.6f).Turns(20, .8f, 1.6f).Moves(330, 290, 2.4f, 1.6f).Turns(-20, 2.4f, 1.6f).Moves(400, 340, 4, 1.6f)
                        .Moves(222, 130, 5.9f, .5f).Turns(0, 5.9f, .5f)),
                Spot("insect", -815, -90, 240, 260, AsOne(Pic("🌻", -815, -210, 560), Pic("little insect", -815, -80, 150)),
                    Pic("🌻", -815, -210, 560), Pic("little insect", -815, -80, 150).Moves(-740, 240, .1f, .4f).Moves(-880, 120, .5f, .5f).Moves(-815, -80, 1, .4f)),
                Spot("key", 780, -190, 330, 430, AsOne(Pic("chest", 780, -270, 360), Pic("🔑", 780, -20, 220)),
                    Pic("chest", 780, -270, 360).Leaves(.8f), Pic("open chest", 780, -270, 360).Appears(.8f), Pic("👑", 780, -150, 210).Appears(.8f).Moves(780, 110, .8f, .3f).Moves(780, -80, 1.1f, .3f),
                    Pic("🔑", 780, -20, 220).Moves(780, -220, .1f, .4f).Turns(90, .5f, .3f).Sounds("fx:pop", .8f).Leaves(.8f)),
            ],
            ("k, k … He wears a crown.", "king"),
            ("j, j … Put it on your bread.", "jam"),
            ("k, k … It opens the big box.", "key"),
            ("h, h … The wind takes it!", "hat"),
            ("i, i … It's red with black dots.", "insect"),
            ("h, h … Mouse lives in it.", "house"),
            ("It's tall and black. Put it on!", "hat"),
            ("Wash your hands! They are red and sweet.", "jam"),
            ("It has six legs, and it can fly.", "insect"),
            ("Look, so many hats! Who wears them?", "king")), part,
            Page(Place.Meadow,
            [
                Built("castle", 0, -170, .6f),
                new Confetti(),
                .. new[] { "fox", "pip", "mouse", "bear" }.Zip([-720f, -390, 400, 740], (who, x) => Friend(who, x, Pose.Cheer, who == "mouse" ? 1.2f : 1, who is "fox" or "bear" ? -335 : -280).Does(Pose.Dance, 1))
                    .Select((friend, i) => friend.Wears($"tall hat {i}", .3f)),
                HatStand(0).Feels(Feeling.Laughs),
                .. Enumerable.Range(1, 6).Select(i => TallHat(i, 0)),
            ])).Ends("dad", "Ten hats! One for you, and one for you!");
    }
}
