/*
 * Builds one lesson about hearing sounds: its word and phrase tables, a story of ten pages in V1,
 * and a listening set in V2. Both V methods work alike: they create their part, hand the spoken
 * lines to Tell, build trees of nodes and pass these to Scene. The static helpers above them build
 * or arrange pieces of those trees, such as swinging things, sound waves, bubbles and the
 * sleepless fox. Movements and sounds are chained onto the nodes with their start times, so the
 * timing stands beside the pictures. Spoken lines and pages are separate lists that belong
 * together by position, so add, remove or move them in pairs.
 */
namespace Kestova.Camps;

/// <summary>Fox can't sleep. What's that sound?</summary>
public sealed partial class C1_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's that sound?", "👂");

    public override Place[] Places =>
        [Place.Bedroom, Place.LivingRoom, Place.River, Place.Farm, Place.Kitchen, Place.Park, Place.Theatre, Place.Bedroom];

    /// <summary>
    /// Eight names, as many as Places has entries; keep the two lists the same length.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "owl", "pip", "fox"];

    /// <summary>
    /// Capitals mark the pictures and small letters the clips further down, so Clock is what is
    /// seen and clock is what is heard. The bell's picture is TheBell because Bell is already the
    /// method that makes it swing.
    /// </summary>
    const string Bird = "🐦", TheBell = "🔔", Phone = "☎️", Clock = "⏰";

    /// <summary>
    /// The first four words show somebody doing something and bring a sentence and a question. The
    /// last four have a picture alone, so whatever reads this list must cope with words that lack
    /// both texts.
    /// </summary>
    public override Word[] Words =>
    [
        new("drum", Doing("bear", Pose.Drum), "Bear is playing the drum.", "Boom, boom! Who is that?"),
        new("bird", Bird, "A bird is singing in the tree.", "Tweet, tweet! Where is the bird?"),
        new("talk", Doing("grandma", Pose.Phone), "It's Grandma! She's talking and talking.", "Hello, hello! Who's talking?"),
        new("listen", Doing("mouse", Pose.Listen), "Mouse is listening to Grandma.", "Shh! Who's listening to Grandma?"),
        new("bell", TheBell),
        new("phone", Phone),
        new("clock", Clock),
        new("rain", "🌧️"),
    ];

    /// <summary>
    /// All three turn up word for word in the lines given to Tell in V1 or V2, so a change of
    /// wording here has to be made there too.
    /// </summary>
    public override Phrase[] Phrases => ["Listen! What's that?", "It's a bell.", "I can hear the rain."];

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the sprite's name is
    /// known without anybody calling Paint. For that it must stay static, without parameters or
    /// result, and reachable from the whole module.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The drops come before the cloud in the list, and later children cover earlier ones, so
        // the cloud hides the tops of the drops that reach into it.
        Sprite.Paint("rain cloud", 512, () => Group("", 0, 0, 500, 500,
            [.. new[] { (-130, 60), (-65, 135), (0, 70), (65, 145), (130, 65) }.Select(at => Drop(at.Item1, at.Item2)), Pic("scenery/cloud", 0, 70, 480)]));

        // Draws a tip, a curve down the right side, a half circle of radius 15 and the curve back
        // up. For (0, 70) the tip is at y 38, the half circle runs from (15, 79) to (-15, 79) and
        // the lowest point is 94. In path text y grows downwards, while in the positions of nodes
        // it grows upwards, so larger numbers here mean lower drops.
        static Node Drop(int x, int y) =>
            Cut($"M {x} {y - 32} C {x + 4} {y - 14} {x + 15} {y - 4} {x + 15} {y + 9} A 15 15 0 0 1 {x - 15} {y + 9} C {x - 15} {y - 4} {x - 4} {y - 14} {x} {y - 32} Z", 2, "#A9DEFF", "#58AEF2");
    }

    /// <summary>
    /// Each tune names an instrument and then its notes with their lengths. The lengths matter
    /// where a clip is played twice: those of bell add up to 1.95, so a second start must come
    /// later than that if the two are not to overlap.
    /// </summary>
    static readonly Clip bell = "tune@bell:E6:0.45 C6:0.45 E6:0.45 C6:0.6",
    drum = "fx:drumroll",
    clock = "tune@xylophone:C6:0.5 G5:0.5 C6:0.5 G5:0.5",
        phone = "tune@bell:A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.5 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.4",
        bird = "tune@flute:E7:0.1 G7:0.1 E7:0.35 E7:0.1 G7:0.1 E7:0.1 G7:0.4",
        rain = "tune@marimba:A6:0.13 E6:0.09 G6:0.2 D6:0.11 B6:0.08 E6:0.17 A6:0.1 C6:0.15 G6:0.09 E6:0.2 B6:0.12 D6:0.1 A6:0.3";

    /// <summary>Swings as long as it is there.</summary>
    static Node Ringing(Sprite thing, float x, float y, float size, float angle = 14, float seconds = .5f) =>
        Ringing(Pic(thing, 0, 0, size), x, y, angle, seconds);

    /// <summary>
    /// The track finds what it turns by thing.Name, so the child must keep its name after this
    /// call. The thing turns about its own origin, so a group whose parts hang below its origin
    /// swings like a pendulum. With five arguments both overloads fit by number, and the type of
    /// the first decides whether the fourth is a size or an angle.
    /// </summary>
    static Node Ringing(Node thing, float x, float y, float angle, float seconds) => Group("ringing", x, y, thing.Width, thing.Height, thing,
        new Animator
        {
            Motions = [new()
        {
            // The swing starts and ends at the same angle, so the loop closes without a jump. With
            // angle 14 and half a second it goes from -14 at 0 to 14 at 0.25 and back to -14 at
            // 0.5.
            Length = seconds,
            Loop = true,
            Tracks = [Track.Of(thing.Name, Moves.Turn, (0, -angle), (seconds / 2, angle), (seconds, -angle))],
        }]
        });

    /// <summary>
    /// Leaves angle and time at their defaults, 14 and half a second. Call Ringing itself for a
    /// slower or smaller swing.
    /// </summary>
    static Node Bell(float x, float y, float size) => Ringing(TheBell, x, y, size);

    /// <summary>What comes out of a mouth, to the right (1) or to the left (-1).</summary>
    static Node Waves(float x, float y, int side) => Group("waves", x, y, 0, 0,
        [.. new[] { 0, 1, 2 }.Select(i => Stroke($"M {side * i * 30} {-22 - i * 16} Q {side * (i * 38 + 22)} 0 {side * i * 30} {22 + i * 16}", 11, "#FF8A3D"))]);

    /// <summary>What comes out of a thing that sounds, to both sides.</summary>
    static Node Loud(float x, float y, float width, float size = 1.3f) =>
        AsOne(new[] { -1, 1 }.Select(side => Waves(x + side * width / 2, y, side).Sized(size)));

    /// <summary>What somebody says, in a bubble: its tip points down to the left (-1) or to the right (1).</summary>
    static Node Saying(float x, float y, int side, params IEnumerable<Node> what) => Group("saying", x, y, 0, 0,
    [
        Cut($"M {side * 40} 90 L {side * 215} 215 L {side * 165} 40 Z", 14, "#E6EDFF"),
        Oval(0, 0, 480, 310, Color.White, "#DCE6FF"),
        .. what,
    ]);

    /// <summary>He lies there with open eyes.</summary>
    static Node Awake(Feeling feels)
    {
        // The bed comes with a sleeping fox in it, and the second fox is a standing one turned on
        // his side to take that place. He has to be built before he is placed, because his
        // position is worked out from his own height.
        var (bed, fox) = (C1_L09.Sleeper("fox", 0, Color.Blue), Friend("fox", 0, Pose.Stand, .88f, 15).Feels(feels).Turned(-90));
        fox.Name = "awake";
        // His head is where the sleeper's was, and his tail behind the side of the bed.
        fox.Position = new(190 - .73f * fox.Height, 45);
        // The new fox goes in at the sleeper's index, not at the end, so that the parts of the bed
        // that cover the sleeper cover him as well.
        bed.Add(fox, bed["fox"].Index);
        // The bed now holds two foxes. Because the new one was renamed "awake" beforehand, this
        // lookup by name still means the sleeper; with equal names the wrong one could disappear.
        bed["fox"].Hide();
        return bed;
    }

    /// <summary>
    /// Moves and scales the very node it is given and returns that same node, so hand it a freshly
    /// made bed and not one that is also used elsewhere.
    /// </summary>
    static Node Near(Node bed, float x, float y, float size)
    {
        (bed.Position, bed.Zoom) = (new(x, y), size);
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L16_V1();
        // Ten lines, each with its speaker first, for the ten pages below in the same order.
        Tell(part,
            ("pip", "It's night. But Fox can't sleep."),
            ("fox", "Ding, ding! What's that?"),
            ("pip", "It's a bell. Cow has a bell!"),
            ("fox", "Drip, drop! Listen, Pip!"),
            ("pip", "I can hear the rain. It's only rain!"),
            ("fox", "Boom, boom! Who is that?"),
            ("bear", "It's my drum! I can't sleep, Fox."),
            ("fox", "Grr! Is that a lion?"),
            ("pip", "It's your tummy! Eat some bread."),
            ("pip", "Now it's quiet. Good night, Fox!"));
        // Chained movements are timed to meet: the cow's turns start at 0.2, 0.5, 0.8 and 1.1 and
        // take 0.3 each, and the last returns to 0 so that she ends upright. In the kitchen Pip
        // and the bread both move 100 to the right from 0.3 on, which makes it look like pushing;
        // change both together. A clip may hang on a node other than its source: the drum behind
        // the shadow hangs on Fox, and in the kitchen it is his rumbling tummy.
        return Scene(part,
            Page(Place.Bedroom, Mood.Night, Friend("pip", -340, Pose.Mouth, 1.25f, -200), Near(Awake(Feeling.Scared), 140, -270, 1.6f)),
            // Seen from outside, and the bell is heard in the dark.
            Page(Place.Garden, Mood.Night, AtTheWindow()),
            Page(Place.Farm, Mood.Night,
                Friend("pip", -620, Pose.Stand, 1.1f, holds: "🔦").Feels(Feeling.Laughs, 1.8f),
                Group("cow", 330, 0, 0, 0, Friend("🐄", 0, Pose.Stand, 1.8f, -480), Loud(-95, -150, 230, .9f), Bell(-95, -140, 190)).Turns(2, .2f, .3f).Turns(-2, .5f, .3f).Turns(2, .8f, .3f).Turns(0, 1.1f, .3f).Sounds(bell, .3f),
                AtNight("fence", 200, -400, 1560, 290)),
            View(Place.Bedroom, Mood.Rain | Mood.Night, 2.2f, 900, -420, UnderTheBlanket()),
            Page(Place.Street, Mood.Night | Mood.Rain,
                Friend("🐸", 520, Pose.Dance, 1.1f),
                Figure("☂️", -150, 230, 800),
                Friend("pip", -230, Pose.Hold, 1.6f, -470).Does(Pose.PointUp, .8f).Feels(Feeling.Happy)),
            // Only a shadow is seen of who it is.
            Page(new Backdrop(Place.LivingRoom, Mood.Night) { Without = Furnishing.Shelf },
                Pic("soft light", 330, 80, 1500),
                Named("shadow", Pic(Doing("bear", Pose.Drum), 330, 90, 900).Lit("#2A1C4EB0")).Floating().Grows(1.08f, .2f, .2f).Grows(1, .5f, .2f).Grows(1.08f, .9f, .2f).Grows(1, 1.2f, .2f),
                Friend("pip", -690, Pose.Ears, 1.2f, -400).Feels(Feeling.Scared).Trembles(),
                Friend("fox", -330, Pose.Ears, 1.5f, -520).Feels(Feeling.Scared).Trembles().Sounds(drum, .1f)),
            Page(Place.LivingRoom, Mood.Night,
                Friend("fox", -640, Pose.Stand, 1.1f, -250).Feels(Feeling.Surprised),
                Friend("pip", -360, Pose.Stand, 1, -250).Feels(Feeling.Surprised),
                Furniture("sofa", -500, -250, 1.3f),
                Friend("bear", 380, Pose.Drum, 1.3f, -480, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired).Sounds(drum, 2.4f)),
            Page(Place.Bedroom, Mood.Night,
                // He thinks of a big one.
                Oval(-130, 230, 50, 44, Color.White),
                Oval(-50, 250, 80, 66, Color.White),
                Oval(400, 130, 820, 680, Color.White, "#DCE6FF"),
                Pic("lion stands talking", 400, 105, 960).Turns(4, .3f, .15f).Turns(-4, .5f, .15f).Turns(4, .7f, .15f).Turns(0, .9f, .15f),
                Friend("fox", -420, Pose.Mouth, 1.3f, -560).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -760, Pose.Mouth, 1.1f, -440).Feels(Feeling.Scared).Trembles(),
                Duvet(-560, -440, 1060, 460, Color.Blue)),
            // She brings the largest bread that there is.
            Page(new Backdrop(Place.Kitchen, Mood.Night) { Without = Furnishing.Counter },
                Friend("fox", 430, Pose.Stand, 1.4f, -420).Feels(Feeling.Hungry),
                Loud(430, -150, 330).Sounds(drum, .1f),
                Friend("pip", -640, Pose.Push, 1.1f, -400).AtIt().Moves(-540, -400, .3f, 1),
                Pic("🍞", -220, -130, 540).Moves(-120, -130, .3f, 1)),
            // He snores, and now nobody else can sleep.
            Page(Place.Bedroom, Mood.Night,
                Group("cow outside", -555, 218, 312, 288, new Mask { Radius = 12 }, Shaking(Pic("cow gasps", 30, 10, 560))),
                Flat("bar", -555, 218, 14, 290, "#A79CD6", 0),
                Flat("bar", -555, 218, 312, 14, "#A79CD6", 0),
                Friend("pip", -200, Pose.Wave, 1, -200).Does(Pose.Ears, 2.4f).Feels(Feeling.Tired, 2.4f),
                Near(C1_L09.Sleeper("fox", 0, Color.Blue), 330, -300, 1.5f),
                Pic("💤", 780, 220, 150).Comes(.4f).Grows(2.2f, .8f, 2)));

        // The planks are 108 high but 104 apart, so they overlap by 4 and leave no gaps. The room
        // is 920 by 660, which is the window of 980 by 720 less its border of 30 on each side. Its
        // mask cuts off the friends below -330, so they seem to stand behind the wall. The sill
        // comes after the window to cover its lower edge.
        static Node AtTheWindow() => AsOne(
        [
            .. SideBySide(11, 104).Select(y => Plank(240, y, 1500, 108, "#C9A7E8")),
            Group("window", 240, 70, 980, 720,
                new Shape { Color = "#FFE9A0", Bottom = "#FFC56B", Radius = 40, Border = 30, BorderColor = Color.White, Shadow = 12 },
                Group("room", 0, 0, 920, 660, new Mask { Radius = 24 },
                    Friend("pip", 305, Pose.Think, 1.15f, -420),
                    Friend("fox", -215, Pose.Listen, 1.5f, -560).Feels(Feeling.Surprised).Sounds(bell, .8f))),
            Plank(240, -300, 1080, 60, Color.White),
            .. new[] { -130, 240, 610 }.Select(x => Pic("scenery/roses", x, -330, 420)),
            Loud(-740, -60, 260, .8f),
            Bell(-740, -60, 230),
        ]);
        // They have a torch, and the rain is on the window beside them.
        static Node UnderTheBlanket() => AsOne(
            Pic("soft light", 330, 60, 1300),
            Friend("fox", 130, Pose.Listen, 1.5f, -560).Feels(Feeling.Scared),
            Friend("pip", 640, Pose.Listen, 1.5f, -540).Sounds(rain, .6f),
            Duvet(380, -400, 1240, 420, Color.Blue),
            Loud(-470, 130, 560, 1));
        // Only the cow turns; the mask around her and the bars drawn after her stay still. Her
        // picture is 560 in size and the opening 312 by 288, so just a part of her is seen.
        static Node Shaking(Node cow)
        {
            // Even steps turn to 4 and odd ones to -4, starting at 1, 1.25 and so on up to 2.75,
            // each over before the next begins.
            for (var i = 0; i < 8; i++) cow.Turns(i % 2 == 0 ? 4 : -4, 1 + i * .25f, .12f);
            // The last shake ends at 2.87, so this turn at 3 comes after it and leaves the cow
            // straight.
            return cow.Turns(0, 3, .1f);
        }
    }

    public Node V2()
    {
        var part = new C1_L16_V2();
        Tell(part,
            ("fox", "Listen! What's that?"),
            ("pip", "I can hear the phone. Ring, ring!"),
            ("pip", "I can hear the clock. Tick, tock!"),
            ("fox", "Listen! What's that?"),
            ("fox", "I can hear a bird. Tweet, tweet!"),
            ("fox", "I can hear the rain. Drip, drop!"),
            ("pip", "Listen! Who is that?"),
            ("fox", "I'm talking, and Pip is listening."),
            ("pip", "I'm talking, and Fox is listening."),
            ("pip", "Listen and talk! That's what friends do."));
        // One sentence for each page of itemsList, in the same order: the bell, the drum, the
        // shouting. Keep both at the same length.
        part.clipTalks =
        [
            Spoken("Ding, ding! It's a bell!", "pip"),
            Spoken("Boom, boom! It's a drum!", "bear"),
            Spoken("It's Zarir! He's talking and talking!", "fox"),
        ];
        // Makes a new page on each call, for the three lines that ask what is heard. Nobody but
        // the listener is on it, so the answer is not given away before the next page.
        static Node Listening(Place place, string who) => Page(place, Friend(who, 0, Pose.Listen, 1.9f, -620).Feels(Feeling.Surprised));
        // Only the first page goes without Later, so look to that when the order changes. Loud
        // sets its waves half the width to each side: for the phone, at -220 with width 700, they
        // start at -570 and 130. A bubble's side must point to the speaker: among the hills Fox is
        // on the left, so side -1 puts the tip at 120 - 215 = -95, while in the camp Pip is on the
        // right and side 1 puts it at 195.
        part.normalPanel = new Node("normal")
        {
            With =
            {
                Listening(Place.LivingRoom, "fox"),
                // Seen from as near as the things themselves.
                Later(Page(Place.LivingRoom,
                    Friend("pip", 560, Pose.Point, 1.4f, -440).Feels(Feeling.Surprised),
                    Loud(-220, 60, 700, 1.6f),
                    Ringing(Phone, -220, -90, 660, 4, .12f).Sounds(phone, 1.8f))),
                Later(Page(Place.Bedroom,
                    Friend("pip", -560, Pose.Jump, 1.3f, -440).Feels(Feeling.Surprised),
                    Loud(270, 20, 720, 1.6f),
                    Ringing(Clock, 270, -20, 780, 3, 1).Sounds(clock, 1.8f))),
                Later(Listening(Place.Garden, "fox")),
                Later(Page(Place.Forest,
                    Friend("fox", 60, Pose.PointUp, 1.6f, -650).FacingRight(),
                    Loud(95, 350, 270),
                    Pic(Bird, 95, 325, 230).Bobs(0, 25, .6f).Bobs(0, 25, 1.2f).Sounds(bird, 1.6f),
                    Pic("scenery/roses", -720, -330, 620),
                    Pic("scenery/bush", 760, -330, 620))),
                Later(Page(Place.River, Mood.Rain,
                [
                    Figure("☂️", -230, 280, 620),
                    Loud(-230, 250, 620),
                    .. new[] { -520, 60 }.Select(x => Pic("💧", x, 150, 90).Moves(x, 0, .3f, 1)),
                    Friend("fox", -300, Pose.Explain, 1, -200).FacingRight().Feels(Feeling.Surprised).Sounds(rain, 1.6f),
                    Pic("scenery/bridge", -300, -250, 1100),
                    Friend("🐸", 560, Pose.Cheer, 1.7f, -620),
                ])),
                Later(Listening(Place.Street, "pip")),
                Later(Page(Place.Hills,
                    Friend("fox", -430, Pose.Explain, 1.35f, -480).Feels(Feeling.Happy),
                    Waves(-230, 60, 1),
                    Saying(120, 300, -1, Pic("🐉", 0, 0, 260)),
                    Friend("pip", 480, Pose.Listen, 1.4f, -440).Turned(6))),
                Later(Page(new Backdrop(Place.CampSite, Mood.Evening) { Without = Furnishing.Tent },
                    Pic("scenery/orange tent", 420, 60, 1300),
                    Friend("pip", 440, Pose.Explain, 1.4f, -440).Feels(Feeling.Happy),
                    Waves(250, 10, -1),
                    Saying(-20, 300, 1, Pic("🍰", -90, 0, 190), Pic("🎂", 90, 0, 200)),
                    Friend("fox", -480, Pose.Listen, 1.35f, -480).Turned(-6))),
                // High up in a tree.
                Later(Page(Place.Hills, Mood.Evening,
                    Stretched("scenery/wood", 0, -260, 1960, 800),
                    Stroke("M -1000 110 Q -300 30 200 80 T 1000 30", 70, "#8A5A3C", "#6B4330"),
                    Friend("fox", -230, Pose.Sit, 1.2f, -330).Feels(Feeling.Friendly),
                    Friend("pip", 270, Pose.Sit, 1.1f, -300).Feels(Feeling.Happy),
                    Saying(100, 390, 1, Pic("❤️", 0, 0, 190)).Sized(.8f),
                    Pic("scenery/crown", -900, 130, 800),
                    Pic("scenery/crown", 930, 60, 700))),
            },
        }.Fill();
        // The bell hangs 600 below the origin of its group, which lies at 700, so cord and bell
        // swing together from a point high above. The cord reaches down to -290 and the bell,
        // drawn later, covers its end. Its second sound at 2.2 waits until the first, 1.95 long,
        // is over.
        part.itemsList =
        [
            // From below.
            Later(Page(Place.LivingRoom,
                Ringing(Group("hanging", 0, 0, 0, 0, Flat("cord", 0, -100, 14, 380, "#D9604F", 7), Pic(TheBell, 0, -600, 780)), 170, 700, 7, .7f)
                    .Sounds(bell, 0).Sounds(bell, 2.2f),
                Loud(170, 130, 680, 1.5f),
                Friend("fox", -480, Pose.Ears, 1.7f, -780).Feels(Feeling.Surprised))),
            Later(Page(Place.Garden,
                Friend("fox", -640, Pose.Dance, .6f, -190),
                Friend("bear", 200, Pose.Drum, 1.6f, -480).Feels(Feeling.Happy).Sounds(drum, 0),
                Pic("scenery/roses", 830, -390, 560))),
            Later(Page(Place.Street,
                Friend("pip", 560, Pose.Ears, .5f, -190).Feels(Feeling.Tired),
                Friend("fox", 760, Pose.Ears, .5f, -190).Feels(Feeling.Tired),
                Friend("zarir", -260, Pose.Shout, 1.6f, -560).FacingRight(),
                Waves(80, 130, 1).Sized(1.6f))),
        ];
        // Reads back the fields set above, so they must be filled before this line. The scene gets
        // four nodes, the panel with its ten pages and the three item pages, and they are the same
        // nodes that the part holds.
        return Scene(part, [part.normalPanel, .. part.itemsList]);
    }

    // By the river, in the night. Whoever is found is seen from near, and lanterns fly up to the sky.
}
