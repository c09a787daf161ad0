/*
 * Builds a lesson about sounds in eight scenes: a story, a talk with things to hear, a search with
 * a torch, a guessing game, a dialogue on the phone, a game of listening and talking, a hunt for
 * pairs and a quiz at bedtime. The scenes share the clips and the Ringing helpers, so a bell
 * sounds and swings alike in all of them. Paint registers three pictures under names before a
 * scene asks for them. In most games several lists run side by side, and one index ties question,
 * thing and answer together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox can't sleep. What's that sound?</summary>
public sealed class C1_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's that sound?", "👂");

    /// <summary>
    /// Follows the order of the scenes: V3 plays by the river, V4 on the farm, V6 in the park and
    /// V7 in the theatre.
    /// </summary>
    public override Place[] Places =>
        [Place.Bedroom, Place.LivingRoom, Place.River, Place.Farm, Place.Kitchen, Place.Park, Place.Theatre, Place.Bedroom];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// The runtime calls this once when the module is loaded, before other code in it is used, so
    /// no scene has to ask for the painting. For that it must stay static, without parameters or
    /// result, and visible in the whole assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The picture is handed over as a function that builds it. The name is what the scenes
        // write, so it must match theirs, as in the dialogue of V5.
        Sprite.Paint("closed fridge", 512, () => Small(false));
        Sprite.Paint("open fridge", 512, () => Small(true));
        // The drops come before the cloud in the list, so the cloud hides their upper ends.
        Sprite.Paint("rain cloud", 512, () => Group("", 0, 0, 500, 500,
            [.. new[] { (-130, 60), (-65, 135), (0, 70), (65, 145), (130, 65) }.Select(at => Drop(at.Item1, at.Item2)), Pic("scenery/cloud", 0, 70, 480)]));

        // In a path y grows downwards, while the y of a node grows upwards. For (0, 70) the tip is
        // at y 38, the sides swell to x 15 and -15 at y 79, and an arc of radius 15 closes the
        // drop below.
        static Node Drop(int x, int y) =>
            Scenic.Cut($"M {x} {y - 32} C {x + 4} {y - 14} {x + 15} {y - 4} {x + 15} {y + 9} A 15 15 0 0 1 {x - 15} {y + 9} C {x - 15} {y - 4} {x - 4} {y - 14} {x} {y - 32} Z", 2, "#A9DEFF", "#58AEF2");

        // Both fridges come from here, so they have the same food and size, and one can take the
        // other's place without a jump.
        static Node Small(bool open)
        {
            var fridge = Fridge(0, -245, "🥛", "🧀", "🍰", "🍎", "🥕", "🥚");
            fridge.Zoom = .7f;
            if (open) fridge.Opened();
            return Group("", 0, 0, 500, 500, fridge);
        }
    }

    /// <summary>
    /// Written as text and turned into clips by their type. A tune names its instrument and then
    /// its notes. Being shared, a sound means the same thing in each scene.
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
    /// Swings a thing for ever about the middle of a group placed at x, y. The turn goes from
    /// -angle to angle and back to -angle, so the loop joins without a jerk: with 14 and .5 it is
    /// at -14, at 14 after .25, and at -14 again at .5. The track finds the thing by its name. To
    /// make it swing from a point above, give it parts that hang below its own middle.
    /// </summary>
    static Node Ringing(Node thing, float x, float y, float angle, float seconds) => Group("ringing", x, y, thing.Width, thing.Height, thing,
        new Animator { Motions = [new()
        {
            Length = seconds,
            Loop = true,
            Tracks = [Track.Of(thing.Name, Moves.Turn, (0, -angle), (seconds / 2, angle), (seconds, -angle))],
        }] });

    static Node Bell(float x, float y, float size) => Ringing("🔔", x, y, size);

    /// <summary>What comes out of a mouth, to the right (1) or to the left (-1).</summary>
    static Node Waves(float x, float y, int side) => Group("waves", x, y, 0, 0,
        [.. new[] { 0, 1, 2 }.Select(i => Scenic.Stroke($"M {side * i * 30} {-22 - i * 16} Q {side * (i * 38 + 22)} 0 {side * i * 30} {22 + i * 16}", 11, "#FF8A3D"))]);

    /// <summary>He lies there with open eyes.</summary>
    static Node Awake(Feeling feels)
    {
        // Two foxes are needed: the sleeper who belongs to the bed, and one standing who is laid
        // down by turning him.
        var (bed, fox) = (C1_L09.Sleeper("fox", 0, Color.Blue), Friend("fox", 0, Pose.Stand, .88f, 15).Feels(feels).Turned(-90));
        // Renamed before he is added. Otherwise the bed would have two children called fox, and
        // the lookups below could find the wrong one.
        fox.Name = "awake";
        // His head is where the sleeper's was, and his tail behind the side of the bed.
        fox.Position = new(190 - .73f * fox.Height, 45);
        // Takes the sleeper's index, so he lies at the same depth, under whatever covers the
        // sleeper.
        bed.Add(fox, bed["fox"].Index);
        // Hidden only now, after his index has been read.
        bed["fox"].Hide();
        return bed;
    }

    public Node V1()
    {
        var part = new C1_L16_V1();
        Tell(part,
            ("pip", "It's night. But Fox can't sleep."),
            ("fox", "Ding, ding! What's that?"),
            ("pip", "It's a bell. Cow has a bell!"),
            ("fox", "Drip, drop! Listen, Pip!"),
            ("pip", "I hear the rain. It's only rain!"),
            ("fox", "Boom, boom! Who is that?"),
            ("bear", "It's my drum! I can't sleep, Fox."),
            ("fox", "Grr! Is that a lion?"),
            ("pip", "It's your tummy! Eat some bread."),
            ("pip", "Now it's quiet. Good night, Fox!"));
        // Ten pages for the ten lines above, in the same order. Where a sound belongs to a page it
        // hangs on a figure there and has its own delay, such as 2.4 for the bear's drum.
        return Scene(part,
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("pip", -340, Pose.Mouth, 1.25f, -200), Near(Awake(Feeling.Scared), 140, -270, 1.6f)),
            // Seen from outside, and the bell is heard in the dark.
            Page(new Backdrop(Place.Garden, Mood.Night), AtTheWindow()),
            Page(new Backdrop(Place.Farm, Mood.Night),
                Friend("pip", -620, Pose.Stand, 1.1f, holds: "🔦").Feels(Feeling.Laughs, 1.8f),
                Group("cow", 330, 0, 0, 0, Friend("🐄", 0, Pose.Stand, 1.8f, -480), Bell(-95, -140, 190)).Turns(2, .2f, .3f).Turns(-2, .5f, .3f).Turns(2, .8f, .3f).Turns(0, 1.1f, .3f).Sounds(bell, .3f)),
            Page(new Backdrop(Place.Bedroom, Mood.Rain | Mood.Night), UnderTheBlanket()),
            Page(new Backdrop(Place.Street, Mood.Night | Mood.Rain),
                Friend("🐸", 520, Pose.Dance, 1.1f),
                Figure("☂️", -150, 230, 800),
                Friend("pip", -230, Pose.Hold, 1.6f, -470).Does(Pose.Listen, .8f).Feels(Feeling.Happy)),
            // Only a shadow is seen of who it is.
            Page(new Backdrop(Place.LivingRoom, Mood.Night) { Without = Furnishing.Shelf },
                Pic("soft light", 330, 80, 1500),
                Group("shadow", 330, 90, 900, 900, new Picture(Doing("bear", Pose.Drum)) { Color = "#2A1C4EB0", Touchable = false }).Floating().Grows(1.08f, .2f, .2f).Grows(1, .5f, .2f).Grows(1.08f, .9f, .2f).Grows(1, 1.2f, .2f),
                Friend("pip", -690, Pose.Ears, 1.2f, -400).Feels(Feeling.Scared).Trembles(),
                Friend("fox", -330, Pose.Ears, 1.5f, -520).Feels(Feeling.Scared).Trembles().Sounds(drum, .1f)),
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
                Friend("fox", -640, Pose.Ears, .95f),
                Friend("pip", -330, Pose.Ears, .8f, -310),
                Friend("bear", 260, Pose.Drum, 1.35f, -470, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired).Sounds(drum, 2.4f)),
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                // He thinks of a big one.
                Scenic.Oval(-130, 230, 50, 44, Color.White),
                Scenic.Oval(-50, 250, 80, 66, Color.White),
                Scenic.Oval(400, 130, 820, 680, Color.White, "#DCE6FF"),
                Pic("lion stands talking", 400, 105, 960).Turns(4, .3f, .15f).Turns(-4, .5f, .15f).Turns(4, .7f, .15f).Turns(0, .9f, .15f),
                Friend("pip", -730, Pose.Ears, 1.1f, -400).Feels(Feeling.Scared).Trembles(),
                Friend("fox", -330, Pose.Ears, 1.4f, -500).Feels(Feeling.Scared).Trembles()),
            Page(new Backdrop(Place.Kitchen, Mood.Night) { Without = Furnishing.Fridge },
                Pic("open fridge", 690, -20, 760),
                Friend("fox", 150, Pose.Stand, 1.5f, -480).Feels(Feeling.Hungry).Gets("🍞", 2.2f).Does(Pose.Eat, 2.6f),
                Friend("pip", -290, Pose.Listen, 1.2f, -440).FacingRight().Does(Pose.Laugh, 1.3f)),
            // He snores, and now nobody else can sleep.
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Group("cow outside", -560, 75, 316, 296, new Mask { Radius = 12 }, Shaking(Pic("cow gasps", 30, 10, 560))),
                Flat("bar", -560, 75, 14, 300, "#A79CD6", 0),
                Flat("bar", -560, 75, 320, 14, "#A79CD6", 0),
                Friend("bear", -230, Pose.Ears, 1, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired),
                Friend("pip", -840, Pose.Wave, 1.1f, -400).Does(Pose.Ears, 2.4f).Feels(Feeling.Tired, 2.4f),
                Near(C1_L09.Sleeper("fox", 0, Color.Blue), 330, -300, 1.5f),
                Pic("💤", 780, 220, 150).Comes(.4f).Grows(2.2f, .8f, 2)));

        // Moves and sizes the bed it gets, and returns the same node. Inside V1 the name Near
        // means this function alone, even for calls with other arguments.
        static Node Near(Node bed, float x, float y, float size)
        {
            (bed.Position, bed.Zoom) = (new(x, y), size);
            return bed;
        }
        // Built from the wall to the front. The room is masked to 920 by 660, which is the
        // window's 980 by 720 less the border of 30 on each side, so the friends never cover the
        // frame.
        static Node AtTheWindow() => AsOne(
        [
            .. SideBySide(11, 104).Select(y => Scenic.Plank(240, y, 1500, 108, "#C9A7E8")),
            Group("window", 240, 70, 980, 720,
                new Shape { Color = "#FFE9A0", Bottom = "#FFC56B", Radius = 40, Border = 30, BorderColor = Color.White, Shadow = 12 },
                Group("room", 0, 0, 920, 660, new Mask { Radius = 24 },
                    Friend("pip", 250, Pose.Think, 1.2f, -420),
                    Friend("fox", -150, Pose.Listen, 1.5f, -560).Feels(Feeling.Surprised).Sounds(bell, .8f))),
            Scenic.Plank(240, -300, 1080, 60, Color.White),
            .. new[] { -130, 240, 610 }.Select(x => Pic("scenery/roses", x, -330, 420)),
            Bell(-740, -60, 230),
        ]);
        // It is a tent, and they have a torch.
        static Node UnderTheBlanket() => AsOne(
            Duvet(0, 0, 2100, 1300, "#3F66D8"),
            Pic("soft light", 0, -60, 1700),
            Friend("fox", -300, Pose.Stand, 1.7f, -640, holds: "🔦").Feels(Feeling.Scared),
            Friend("pip", 360, Pose.Think, 1.7f, -600).Does(Pose.Listen, .8f).Sounds(rain, .6f));
        // Lets the cow stand still for one second and then shake.
        static Node Shaking(Node cow)
        {
            // Eight turns start at 1, 1.25 and so on up to 2.75, to 4 and -4 by turns. Each takes
            // .12, so it ends well before the next begins, and the last is over at 2.87, before
            // the turn back at 3.
            for (var i = 0; i < 8; i++) cow.Turns(i % 2 == 0 ? 4 : -4, 1 + i * .25f, .12f);
            return cow.Turns(0, 3, .1f);
        }
    }

    public Node V2()
    {
        var part = new C1_L16_V2();
        Tell(part,
            ("fox", "Listen! What's that?"),
            ("pip", "I hear the phone. Ring, ring!"),
            ("pip", "I hear the clock. Tick, tock!"),
            ("fox", "Listen! What's that?"),
            ("fox", "I hear a bird. Tweet, tweet!"),
            ("fox", "I hear the rain. Drip, drop!"),
            ("pip", "Listen! Who is that?"),
            ("fox", "I talk, and Pip listens."),
            ("pip", "I talk, and Fox listens."),
            ("pip", "Listen and talk! That's what friends do."));
        // Three answers for the three questions, in the order of itemsList: bell, drum, Zarir.
        part.clipTalks =
        [
            Spoken("Ding, ding! It's a bell!", "pip"),
            Spoken("Boom, boom! It's a drum!", "bear"),
            Spoken("It's Zarir! He talks and talks!", "fox"),
        ];
        static Node Listening(Place place, string who) => Page(place, Friend(who, 0, Pose.Listen, 1.9f, -620).Feels(Feeling.Surprised));
        // Ten pages, one for each line, with all but the first hidden. They stand in one panel,
        // apart from the three answers, so the whole talk can be put away at once.
        part.normalPanel = new Node("normal")
        {
            With =
            {
                Listening(Place.LivingRoom, "fox"),
                // Seen from as near as the things themselves.
                Later(Page(Place.LivingRoom,
                    Friend("pip", -420, Pose.Listen, 1.5f, -430).FacingRight(),
                    Table(330, -540, 900, 320),
                    Ringing("☎️", 330, 20, 600, 4, .12f).Sounds(phone, 1.8f))),
                Later(Page(Place.Bedroom,
                    Ringing("⏰", -360, 0, 760, 4, 1).Sounds(clock, 1.8f),
                    Friend("pip", 420, Pose.Listen, 1.3f, -380))),
                Later(Listening(Place.Garden, "fox")),
                Later(Page(Place.Forest,
                    Friend("fox", 60, Pose.Listen, 1.6f, -650).FacingRight(),
                    Pic("🐦", 95, 325, 230).Bobs(0, 25, .6f).Bobs(0, 25, 1.2f).Sounds(bird, 1.6f),
                    Pic("scenery/roses", -720, -330, 620),
                    Pic("scenery/bush", 760, -330, 620))),
                Later(Page(new Backdrop(Place.River, Mood.Rain),
                    Figure("☂️", -170, 240, 820),
                    Friend("fox", -270, Pose.Listen, 1.4f, -480).Sounds(rain, 1.6f),
                    Friend("🐸", 440, Pose.Jump, 1.2f))),
                Later(Listening(Place.Street, "pip")),
                // Even from far away.
                Later(Page(Place.Hills,
                    Friend("pip", 420, Pose.Listen, .5f, -130),
                    Friend("fox", -380, Pose.Shout, 1.7f, -560).FacingRight(),
                    Waves(0, 130, 1).Sized(1.6f))),
                Later(Page(new Backdrop(Place.CampSite, Mood.Evening), Together("pip", Pose.Whisper, "fox", 0, 1.6f, -500))),
                Later(Page(new Backdrop(Place.Beach, Mood.Evening),
                    Friend("bear", 330, Pose.SitOnTheGround, 1.1f, -250),
                    Friend("zarir", 700, Pose.Shout, 1.1f),
                    Together("fox", Pose.Hug, "pip", -330, 1.4f, -460))),
            },
        }.Fill();
        // The bell hangs from the ceiling: the swinging group sits at y 620 and the bell 560 below
        // it, so it is seen at about y 60. A turn of 7 there moves it far, much more than if it
        // turned about its own middle.
        part.itemsList =
        [
            Later(Page(Place.LivingRoom,
                Friend("fox", -690, Pose.Ears, 1.1f),
                Ringing(Group("hanging", 0, 0, 0, 0, Flat("cord", 0, -100, 14, 380, "#D9604F", 7), Pic("🔔", 0, -560, 620)), 200, 620, 7, .7f)
                    .Sounds(bell, 0).Sounds(bell, 2.2f),
                Friend("pip", -300, Pose.Jump, 1.3f, -400))),
            Later(Page(Place.Garden,
                Friend("fox", -560, Pose.Dance, .9f),
                Friend("bear", 180, Pose.Drum, 1.5f, -480).Feels(Feeling.Happy).Sounds(drum, 0))),
            Later(Page(Place.Street,
                Friend("pip", 700, Pose.Sit, .9f).Feels(Feeling.Tired),
                Friend("zarir", 100, Pose.Cheer, 1.4f, -450).Feels(Feeling.Shouts).Walks(260, 1.2f).Walks(0, 2.6f),
                Friend("fox", -600, Pose.Ears, 1.1f).Feels(Feeling.Tired))),
        ];
        // The answers follow the panel and so cover the talk when they are shown.
        return Scene(part, [part.normalPanel, .. part.itemsList]);
    }

    // Friends who are up at night, and what is heard of them.
    static readonly Word[] words =
    [
        new("drum", Doing("bear", Pose.Drum), "Bear plays the drum.", "Boom, boom! Who is that?"),
        new("bird", "🐦", "A bird sings in the tree.", "Tweet, tweet! Where is the bird?"),
        new("talk", Doing("grandma", Pose.Phone), "Grandma talks and talks.", "Hello, hello! Who talks?"),
        new("listen", Doing("mouse", Pose.Listen), "Mouse listens to Grandma.", "Shh! Who listens to Grandma?"),
    ];

    // By the river, in the night. For everybody who is found lanterns fly up to the sky, and others come.
    public Node V3() => SearchWithTorch(words, Place.River)
        .Placed(("drum", -620, 40, 580), ("bird", 810, 110, 270), ("talk", -60, -150, 760), ("listen", 470, -110, 460))
        .InTheLight(
            ("drum", AsOne(Lantern(150, 235), Lantern(40, 215), Pic("🎵", 150, 120, 80).Sounds(drum, .1f), Friend("🐸", 165, Pose.Dance, .36f, -205))),
            ("bird", AsOne(Lantern(-330, 330), Lantern(-120, 420), Pic("🎶", -170, 110, 130).Sounds(bird, .1f), Ringing("🐤", -140, -90, 130), Ringing("🐤", 60, 190, 130))),
            ("talk", AsOne(Lantern(35, 240), Lantern(170, 240), AsOne(Pic("💬", 150, 130, 110), Pic("👋", 150, 137, 50)).Comes(.1f))),
            ("listen", AsOne(Lantern(-60, 330), Lantern(120, 380), Pic("💛", 10, 205, 80).Comes(.1f), Friend("rabbit", 215, Pose.Listen, .55f, -200))))
        .Lying(AsOne(Pic("soft light", -180, 370, 900), Pic("🌕", -180, 370, 210)));

    /// <summary>
    /// Starts at y -60 and rises straight to its goal, as x stays the same. The movement begins at
    /// once when the lantern is shown and takes 1.8.
    /// </summary>
    static Node Lantern(float x, float y) => Group("lantern", x, -60, 0, 0, Pic("soft light", 0, 0, 260), Pic("🏮", 0, 0, 90)).Moves(x, y, 0, 1.8f);

    public Node V4()
    {
        // The same question is written as text and spoken as a clip, so change both. The tutorial
        // plays the bell, which is also thing 0.
        var part = new C1_L16_V4
        {
            isTutorial = true,
            needRepeatGuessQuestion = true,
            guessText = "Listen! What's that?",
            guessclip = Spoken("Listen! What's that?"),
            guessTutorialClip = bell,
            loopAudio = new Speaker { Loop = true, Volume = .6f },
        };
        (string Name, Clip Sound, string Says)[] things =
        [
            ("a bell", bell, "ding, ding"),
            ("a drum", drum, "boom, boom"),
            ("a phone", phone, "ring, ring"),
            ("the rain", rain, "drip, drop"),
            ("a clock", clock, "tick, tock"),
            ("a cow", Spoken("Moo! Moo!", "bear"), "moo"),
        ];
        // A question here has no words, only the sound to be guessed.
        part.problems = [.. things.Select(t => new Question { _questionAudio = t.Sound })];
        // Card i, question i and item i are about the same thing, so the rows above and the spots
        // below must keep one order: bell, drum, phone, rain, clock, cow.
        part.cards = [.. things.Select(t =>
        {
            var (right, name, wrong) = ($"Yes! I hear {t.Name}.", $"{char.ToUpperInvariant(t.Name[0])}{t.Name[1..]}!", $"No, {t.Name} says {t.Says}.");
            return new Card
            {
                _rightdescription = right,
                _rightaudio = Spoken(right),
                _description = name,
                _audio = Spoken(name),
                _wrongdescription = wrong,
                _wrongaudio = Spoken(wrong),
            };
        })];
        // Each where it belongs. What is found does something.
        part.itemsList =
        [
            Spot("bell", -450, 20, 230, 260,
                Hanging(-450, 20),
                Ringing(Hanging(0, -100), -450, 120, 16, .5f),
                Friend("mouse", -450, Pose.Cheer, .5f, 105).Feels(Feeling.Laughs)),
            Spot("drum", 365, -130, 300, 430,
                Friend("bear", 365, Pose.Stand, .72f, -340, holds: "🥁"),
                Friend("bear", 365, Pose.Drum, .72f, -340).Feels(Feeling.Happy)),
            Spot("phone", 65, -200, 250, 260,
                AsOne(Table(65, -350, 250, 130), Pic("☎️", 65, -150, 210)),
                Table(65, -350, 250, 130),
                Ringing("☎️", 65, -150, 210, 9, .2f)),
            Spot("rain", 120, 260, 300, 250,
                Pic("rain cloud", 120, 240, 300),
                Friend("🐸", 120, Pose.Cheer, .36f, 260),
                Pic("rain cloud", 120, 240, 300).Bobs(0, 15, .4f).Bobs(0, 15, 1.2f)),
            Spot("clock", -190, 20, 220, 430,
                Pic("clock-tower", -190, 10, 450),
                Pic("clock-tower", -190, 10, 450).Turns(7, .2f, .25f).Turns(-7, .45f, .5f).Turns(7, .95f, .5f).Turns(-7, 1.45f, .5f).Turns(0, 1.95f, .25f),
                Pic("🐓", -190, 268, 140).Comes(2.2f)),
            Spot("cow", 745, -190, 340, 320,
                Friend("🐄", 745, Pose.Stand, .72f, -345),
                Friend("🐄", 745, Pose.Cheer, .72f, -345).Feels(Feeling.Laughs)),
        ];
        foreach (var (i, thing) in part.itemsList.Index())
        {
            // Passes the index in the list, which is also that of the card. It is bound here, so
            // the other order in the scene below doesn't matter.
            thing.Calls(part.ClickCard, i);
            // Puts the waiting look behind the spot's other children.
            thing["waits"].Index = 0;
        }
        // Draws the six spots as 4, 5, 3, 0, 2, 1, each once, so that the bear with his drum is in
        // front. A new spot must be added here too, or it has a card but is never seen. The
        // speaker needs a node of its own to be in the scene.
        return Scene(part,
        [
            new Backdrop(Place.Farm, Mood.Evening),
            Group("sound", 0, 0, 0, 0, part.loopAudio),
            Pic("scenery/oak", -490, 90, 640),
            // From the far ones to the near ones.
            part.itemsList[4],
            Pic("scenery/roses", -195, -185, 420),
            .. new[] { 5, 3, 0, 2, 1 }.Select(i => part.itemsList[i]),
            Friend("pip", -790, Pose.Listen, 1.1f, -420).FacingRight(),
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        // Bell and cord share one group, so both swing together. Called with (0, -100) and swung
        // about (-450, 120), the bell rests at (-450, 20), just where the waiting one hangs, but
        // turns about a point 100 above itself.
        static Node Hanging(float x, float y) => Group("hanging", 0, 0, 0, 0, Scenic.Cord("#9A6A4B", 10, new(x, y + 80), new(x, y + 200)), Pic("🔔", x, y, 210));
    }

    public Node V5()
    {
        // Each row has the speaker with his look, the line, and what else is seen or changes.
        // Places and sizes are given in the first row, and later rows name only what is different.
        // The first five pages then get a second room from x -980 up to a wall: for 160 the group
        // is 1140 wide about -410, and the view in it is moved by 410 the other way, so the
        // backdrop stays centred on the page.
        var talk = Dialogue(
            ("fox right phones", "Hello! Who is talking?", "fox at -600 size 1.25, open fridge at 775 -40 size 1.6, grandma left phones at 400 size 1.2"),
            ("grandma right phones", "It's Grandma! Do you hear the rain?", "fox left phones"),
            ("fox left phones happy", "Yes! And I hear a bird.", "grandma right phones, 🐦 at 15 190 size .5"),
            ("grandma right phones surprised", "Boom, boom! Is it a drum?", "fox left phones hungry"),
            ("fox left phones hungry", "No, Grandma. It's my tummy!", "grandma right phones surprised"),
            ("grandma laughs points", "Oh! You're in my kitchen!", "open fridge becomes closed fridge, fox yummy eats 🍰")).In(Mood.Rain);
        // Until the last line nobody sees that they are in one room. Whoever talks has more of the picture.
        foreach (var (page, wall) in talk.Children.Zip([160f, -390, -190, -390, -110])) page.Fill().Add(Group("another room", (wall - 980) / 2, 0, wall + 980, 1080,
            new Mask(),
            Group("view", -(wall - 980) / 2, 0, 1920, 1080, new Backdrop(Place.LivingRoom, Mood.Rain)),
            Scenic.Box((wall + 980) / 2 - 22, 0, 44, 1100, 0, Color.White)));
        // The sixth page has no wall, since Zip stops after the five numbers. There the two are
        // seen in one room.
        return talk;
    }

    public Node V6()
    {
        var part = new C1_L16_V6 { isTutorial = true };
        (string Line, Sprite Picture, Clip Sound)[] things =
        [
            ("Look! Ding, ding! Fox listens to the bell.", "🔔", bell),
            ("Pip talks. She says: I like milk!", "🥛", "fx:pop"),
            ("Pip talks. She says: Cake, please!", "🍰", "fx:pop"),
            ("Beep, beep! Fox listens to the car.", "🚗", "tune@tuba:A3:0.2 A3:0.35"),
            ("Pip talks. She says: Where is my teddy?", "🧸", "fx:pop"),
            ("Quack, quack! Fox listens to the duck.", "🦆", Spoken("Quack! Quack!", "bear")),
            ("Pip talks. She says: This is my ball!", "⚽", "fx:pop"),
        ];
        // Each where it belongs, to the left or to the right of them, as they turn.
        (float X, float Y, float Size)[] places =
            [(-118, 75, 170), (680, -240, 200), (850, -245, 210), (610, 10, 260), (-618, -100, 210), (500, -165, 230), (-810, -250, 210)];
        // Question i asks for thing i, and places has a row for each of them as well.
        part.problems = [.. things.Select(t => Ask(t.Line))];
        // Filled while itemsList is built. The spread runs through the rows at once, so the list
        // is complete, and in the same order, when the scene takes it.
        List<Node> came = [];
        part.itemsList = [.. things.Select((t, i) =>
        {
            var (x, y, size) = places[i];
            // Picture and mark are centred in their group, which stands at x, y. The flying copy
            // below isn't in that group, so it needs the full place.
            var (mark, picture) = (Unframed(size, size), Pic(t.Picture, 0, 0, size));
            // What is heard comes to Fox, over the grass if it can't fly; what is talked about, into a bubble at Pip's mouth.
            var isSaid = t.Line.StartsWith("Pip");
            // What Pip says goes to the bubble at (410, 275). The bell goes straight up from y 75
            // to 270, and the car and the duck come low, to y -235. On the way each grows to a
            // width of 230: the bell, 170 wide, by about 1.35, the car, 260 wide, by about .88.
            var (toX, toY) = isSaid ? (410, 275) : i == 0 ? (-118, 270) : (-118, -235);
            // With the ball, which is the last, they play.
            var comes = i == things.Length - 1 ? Thrown(Pic(t.Picture, x, y, size)) : AsOne(
                isSaid ? AsOne(Bubble(255, 165, 60, 50), Bubble(410, 275, 350, 310)).Comes(.3f).Leaves(2.8f) : null,
                Pic(t.Picture, x, y, size).Moves(toX, toY, 0, .6f).Grows(230 / size, 0, .6f).Sounds(t.Sound, .5f)
                    .Turns(12, .6f, .2f).Turns(-12, .9f, .2f).Turns(12, 1.2f, .2f).Turns(0, 1.5f, .2f).Leaves(2.8f));
            // It flies over the others and mustn't catch their touches.
            comes.Touchable = false;
            came.Add(Later(comes));
            // Ties the two copies together: the picture that lies there waiting, and the one that
            // comes when the mark is shown.
            mark.Add(new ComesAlive { Waits = picture, Does = comes });
            return Group($"thing {i}", x, y, size, size,
                new Shape { Color = Color.Clear },
                mark,
                picture).Calls(part.TakeItem, i);
        })];
        // The first question is the tutorial's, so this must be the bell.
        part.tutorialTarget = part.itemsList[0];
        // Added to the bell's own group, so its place is counted from the bell: (-52, 73) there is
        // (-170, 148) in the scene.
        part.tutorialTarget.Add(Flat("arm", -52, 73, 130, 14, "#5B6480", 7));
        // One holds a hand behind his ear, the other one calls.
        part.listenHenry = Group("who listens", -335, -80, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "fox", Pose.Listen, false),
            Later(Turned("turned left", "fox", Pose.Listen, false)),
            Later(Turned("turned right", "fox", Pose.Listen, true))).Calls(part.ClickHenry, 0);
        // The names of the motions are what the part can ask for, and those of the children must
        // match the ones in Only. The animator is put into Pip's group below, so it turns her and
        // not Fox, though his children have the same names.
        part.talkAnimator = new Animator { Motions =
        [
            Only("Talk Normal", "rests"),
            Only("Talk Left", "turned left"),
            Only("Talk Right", "turned right"),
        ] };
        // Pip passes 1 to ClickHenry and Fox passes 0, which tells the part who was touched. One
        // of the three looks is visible, and the other two are hidden at first.
        part.talkHenry = Group("who talks", 110, -80, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "pip", Pose.Shout, true),
            Later(Turned("turned left", "pip", Pose.Shout, false)),
            Later(Turned("turned right", "pip", Pose.Shout, true)),
            part.talkAnimator).Calls(part.ClickHenry, 1);
        // The flying copies come after the things, so they pass in front of them and of both
        // friends.
        return Scene(part,
        [
            new Backdrop(Place.Park),
            // A road over the hill, and a picnic.
            Scenic.Cut("M 60 205 C 180 60 420 -5 640 0 S 900 25 1000 40 V 205 Z", 2, "#A5E281", "#97DA74"),
            Scenic.Stroke("M 110 190 C 220 95 420 78 610 78 S 880 90 1000 105", 52, "#F6E3BC", "#EBCF9A"),
            Scenic.Cut("M 640 275 H 925 L 952 372 H 606 Z", 20, "#FF8C8C", "#F06A78"),
            Scenic.Stroke("M 630 322 H 935 M 712 277 L 694 370 M 782 277 V 370 M 853 277 L 868 370", 9, "#FFFFFFA0"),
            part.listenHenry,
            part.talkHenry,
            .. part.itemsList,
            .. came,
            part.wrongSign = WrongSign(170),
            part.cursorObj = Later(Finger()),
        ]);

        // To Pip, over to Fox, and back.
        static Node Thrown(Node ball) => AsOne(ball.Moves(110, -165, 0, .5f)
            .Moves(-110, 120, .7f, .25f).Moves(-330, -150, .95f, .25f).Moves(-110, 120, 1.5f, .25f).Moves(110, -165, 1.75f, .25f));
        static Node Bubble(float x, float y, float width, float height) => Scenic.Oval(x, y, width, height, "#C9E9FF", "#7CC4F5");
        // What was found flies off, and friends need no frame.
        static Node Unframed(float width, float height)
        {
            // Keeps the usual mark for a right answer and takes only its border away. The
            // exclamation mark relies on RightMark giving it a Shape; without one this line would
            // throw.
            var mark = RightMark(width, height);
            mark.Get<Shape>()!.Border = 0;
            return mark;
        }
        // Sets all three looks at time 0, the wanted one to 1 and the others to 0. "Talk Left"
        // shows "turned left" and hides the other two. If a look were left out, the one shown
        // before would stay beside the new one.
        static Motion Only(string name, string child) => new()
        {
            Name = name,
            Tracks = [.. new[] { "rests", "turned left", "turned right" }.Select(c => Track.Of(c, Moves.Shown, (0, c == child ? 1 : 0)))],
        };
        // The side is set on the actor, and for Pip the waves follow it: 115 to the right or to
        // the left, at her mouth. Fox only listens, so he gets none.
        static Node Turned(string name, string who, Pose pose, bool isRight)
        {
            var friend = Friend(who, 0, pose, who == "fox" ? .95f : 1.1f, -265);
            friend.Get<Actor>()!.FacesRight = isRight;
            return Group(name, 0, 0, 350, 560, friend, who == "pip" ? Waves(isRight ? 115 : -115, 120, isRight ? 1 : -1) : null);
        }
    }

    public Node V7()
    {
        // Kept as constants because each is used twice, as text and as speech, and the two must
        // say the same.
        const string opening = "We want to make music. Who plays with us?", end = "One, two, three! What a band!";
        var part = new C1_L16_V7 { opening = opening, openingClip = Spoken(opening, "fox"), end = end, endClip = Spoken(end, "fox") };
        (string Line, Clip Sound, (Sprite Thing, float X, float Y, float Size) One, (Sprite Thing, float X, float Y, float Size) Other)[] pairs =
        [
            ("Two bells, please! Ding, ding!", bell, ("🔔", -470, 220, 240), ("🛎️", 520, 20, 220)),
            ("Two drums, please! Boom, boom!", drum, ("🥁", -660, -225, 290), ("🪘", 400, -235, 300)),
            ("Two clocks, please! Tick, tock!", clock, ("🕰️", -210, 40, 250), ("⏰", 480, 280, 210)),
            ("Two birds, please! Tweet, tweet!", bird, ("🐦", -130, 320, 200), ("🦜", 190, 270, 250)),
            ("Two dogs, please! Woof, woof!", Spoken("Woof! Woof!", "bear"), ("🐩", 90, -60, 290), ("🐕", -330, -245, 310)),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line))];
        // Sound i belongs to question i, so both come from the same rows.
        part.sounds = [.. pairs.Select(p => p.Sound)];
        (Sprite Thing, float X, float Y, float Size)[] things = [.. pairs.SelectMany(p => new[] { p.One, p.Other })];
        // Pair p becomes things 2p and 2p + 1: the bells are 0 and 1, the drums 2 and 3. So i / 2
        // gives the pair again, and both of a pair have the same result. The white disc is 1.15
        // times as big as the picture and lies behind it, so a rim is seen when it is picked.
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", t.X, t.Y, t.Size, t.Size,
            new Shape { Color = Color.Clear },
            Later(Pill("picked", 0, 0, t.Size * 1.15f, t.Size * 1.15f, Color.White.Fade(.7f))),
            Pic(t.Thing, 0, 0, t.Size)).Calls(part.ClickItem, i))];
        // Friends come to play them, or they have dressed up for the stage.
        (Node? Behind, Node? Before)[] with =
        [
            (null, Friend("mouse", 0, Pose.Cheer, .45f, 75)), (Friend("rabbit", 60, Pose.Clap, .6f, -190), null),
            (Friend("jun", 20, Pose.Cheer, .85f, -110), null), (Friend("panda", 10, Pose.Clap, .8f, -90), null),
            (null, Pic("🕶️", 0, 25, 130)), (null, Pic("🎩", 0, 110, 120)),
            (null, Pic("🎤", -75, -25, 90)), (null, Pic("🎤", -85, 5, 90)),
            (null, Pic("🎷", -120, -20, 150)), (null, Pic("🎺", -130, -10, 150)),
        ];
        // A playing copy for each thing, at the same place and with the same index, with its
        // friend or costume from row i above. Both of a pair swing equally fast, and the pairs
        // take .4, .5, .6, .4 and .5, so the band doesn't move all in step. Even ones show one
        // note and odd ones two.
        part.players = [.. things.Select((t, i) => Later(Group($"player {i}", t.X, t.Y, 0, 0,
            with[i].Behind,
            Ringing(t.Thing, 0, 0, t.Size, 11, .4f + i / 2 % 3 * .1f),
            with[i].Before,
            Pic(i % 2 == 0 ? "🎵" : "🎶", t.Size * .42f, t.Size * .42f, 78, new Springy()))))];
        // Fox and Pip join only at the end, so they are hidden until then.
        part.band = Later(Group("band", 0, 0, 0, 0, Friend("fox", 70, Pose.PlayTheGuitar, 1, -450), Friend("pip", 760, Pose.Sing, 1.3f, -420)));
        // Players stand behind the things still to be touched, and the band stands before both.
        return Scene(part,
        [
            new Backdrop(Place.Theatre),
            .. Stage(),
            .. part.players,
            .. part.itemsList,
            part.band,
            part.wrongSign_1 = WrongSign(170),
            part.wrongSign_2 = WrongSign(170),
        ]);

        // Steps for those behind, and swings for the birds.
        static Node[] Stage() =>
        [
            Pic("soft light", 0, 100, 1500),
            Scenic.Plank(160, -150, 1020, 100, "#B48CF0"),
            .. new[] { (-130, 215), (190, 135), (480, 165) }.SelectMany(at => new[] { Scenic.Cord("#FFD98A", 6, new(at.Item1 - 80, at.Item2), new(at.Item1 - 80, 480)), Scenic.Cord("#FFD98A", 6, new(at.Item1 + 80, at.Item2), new(at.Item1 + 80, 480)), Scenic.Plank(at.Item1, at.Item2, 200, 24) }),
            Scenic.Cord("#FFD98A", 8, new(-470, 320), new(-470, 480)),
        ];
    }

    // So many can't sleep, and one after the other goes to Fox's bed.
    public Node V8()
    {
        var part = new C1_L16_V8();
        (string Line, string Right, Node Picture)[] questions =
        [
            ("Ding, ding, ding! It's so loud!", "Good night, bell!", Friend("jun", 0, Pose.Ears, .8f, -330).Feels(Feeling.Scared)),
            ("Meow! It sings on the roof!", "Good night, cat!", Pic("cat sleeps", 0, 0, 310)),
            ("Drip, drop! Take your umbrella!", "Now the rain stops.", Pic("☂️", 0, 0, 290)),
            ("Boom! Bear, go to bed!", "Good night, drum!", Friend("bear", 0, Pose.Stand, .7f, -350, holds: "🥁", wears: "nightcap")),
            ("Shh! Put your hand to your ear.", "Yes! Mouse listens.", Friend("mouse", 20, Pose.Listen, .85f, -290)),
            ("Tick, tock! It isn't morning!", "Good night, clock!", Pic("🌙", 0, 0, 250)),
            ("Tweet! It sings in my tree.", "Sleep well, bird!", Pic("scenery/oak", 0, -30, 400)),
            ("Ring, ring! It's Grandma again!", "Bye-bye, Grandma!", Friend("grandma", 0, Pose.Phone, .75f, -350)),
            ("Moo! Who is still awake?", "Good night, Cow!", Friend("🐮", 0, Pose.Stand, .75f, -330).Feels(Feeling.Asleep)),
            ("Blah, blah, blah! Pip, go to sleep!", "Pip talks and talks. Good night!", Pic("scenery/bed", 0, -20, 370)),
        ];
        // Ten questions, whose order is also that of the first ten loud ones and of the sleepers.
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        // Cards hold only the answer to a right choice, in the order of the questions.
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right) })];
        // Nobody asks for the last four: they are still loud when nearly all sleep.
        Node[] loud =
        [
            Ringing("🔔", 190, 310, 240),
            Friend("🐈", -335, Pose.Cheer, .8f, 180),
            Pic("rain cloud", 375, 125, 290),
            Friend("bear", 680, Pose.Drum, .85f, -130),
            Friend("mouse", -90, Pose.Listen, .85f, -70),
            Ringing("⏰", 190, 310, 240),
            Pic("🐦", -335, 290, 220),
            Ringing("☎️", 340, 115, 230, 5, .12f),
            Friend("🐮", 680, Pose.Dance, .9f, -150),
            Friend("pip", -90, Pose.Shout, .8f, -70),
            Ringing("🎺", 190, 310, 230),
            Pic("🦉", -335, 290, 220),
            Ringing("📻", 340, 115, 230, 5, .12f),
            Friend("🐶", 680, Pose.Sing, .9f, -150),
        ];
        (float X, float Y, float Width, float Height)[] places = [(190, 310, 250, 240), (-335, 290, 230, 230), (340, 120, 260, 220), (680, 170, 380, 420), (-90, 150, 250, 300)];
        // Made once and kept, because these very nodes are used twice: a noise refers to its
        // sleeper, and the bed shows him. Bed picks out 1, 5 and 6, the cat, the clock and the
        // bird, so the order can't be changed here alone.
        var sleepers = Sleepers();
        part.itemsList = [.. loud.Select((who, i) =>
        {
            // The places repeat: with five of them the clock, number 5, gets place 0, where the
            // bell was. The figures in the list above are placed by the same rule.
            var (x, y, width, height) = places[i % C1_L16_V8.Awake];
            var spot = Spot($"noise {i}", x, y, width, height, who).Calls(part.ClickItem, i);
            // Once a noise is found, its sleeper appears in the bed. He is hidden until then. The
            // last four noises have none, so the check keeps the index inside the list.
            if (i < sleepers.Length) spot["right"].Add(new ComesAlive { Does = Later(sleepers[i]) });
            // As many are there from the start as can be awake at once. The others wait switched
            // off.
            spot.Active = i < C1_L16_V8.Awake;
            return spot;
        })];
        // What is asked for is seen there.
        part.descImg = Window([.. questions.Select(q => q.Picture)]);
        // No child has the index -1, so the window starts with none of its pictures shown.
        part.descImg.Children.ShowOnly(-1);
        // The more is quiet, the deeper he sleeps.
        part.sleeper = AsOne(new[] { Feeling.Scared, Feeling.Surprised, Feeling.Worried, Feeling.Tired, Feeling.Asleep }.Select(feels => Later(Tucked("fox", 0, .88f).Feels(feels))));
        // All five faces start hidden, and Fox begins with the scared one.
        part.sleeper[0].Show();
        // Only Pip had to get up again.
        var end = AsOne([.. Attic(), Window(Pic("🌙", 0, 0, 250)), Friend("pip", 100, Pose.Mouth, 1.1f, -180), .. Bed(Tucked("fox", 0, .88f), Sleepers()[..^1]),
            .. new[] { -640, -230, 60, 840 }.Select((x, i) => Pic("💤", x, 60, 110).Comes(.4f + i * .4f))]);
        // The closing picture is built from new nodes, because those in the quiz are partly hidden
        // by then. Its bed leaves out the last sleeper, Pip, who stands beside it and speaks the
        // last line.
        return WithCounter(Scene(part, [.. Attic(), part.descImg, .. part.itemsList, .. Bed(part.sleeper, sleepers), part.wrongSign = WrongSign(180)]), part, end)
            .Ends("pip", "Shh! Now they all sleep.");

        // Called for the quiz and again for the ending, and gives new nodes each time. The shelf
        // at (190, 180) and the swing at (-335, 170) carry whoever makes a noise in the first two
        // places.
        static Node[] Attic() =>
        [
            Group("wall", 0, 0, 1960, 1120, new Shape { Color = "#3F93A8", Bottom = "#2F6C93", Touchable = false }),
            Pic("soft light", 300, 250, 1300),
            .. new[] { -60, 640 }.SelectMany(x => new[] { Pic("scenery/fairy lights", x, 440, 700), Pic("scenery/fairy lights lights", x, 440, 700) }),
            Scenic.Plank(190, 180, 290, 30),
            Scenic.Plank(-335, 170, 250, 24),
            .. new[] { -445, -225 }.Select(x => Scenic.Cord("#FFE9A8", 6, new(x, 170), new(x, 560))),
        ];
        // Each view is cut to 346 by 336. The border of 18 leaves 344 by 334 of the window free,
        // so a view reaches one unit under or over it on each side and no gap is seen.
        static Node Window(params Node[] views) => Group("window", -690, 215, 380, 370,
        [
            new Shape { Color = "#4B5DB0", Bottom = "#9A86D6", Radius = 30, Border = 18, BorderColor = Color.White, Shadow = 10 },
            .. views.Select(view => Group("view", 0, 0, 346, 336, new Mask { Radius = 20 }, view)),
        ]);
        // In the order in which they are asked for.
        static Node[] Sleepers() =>
        [
            InBed("🔔", -205), Friend("🐈", -500, Pose.Sleep, .9f, -335), InBed("☁️", 410), AsOne(Tucked("bear", 580, .6f), Pic("🥁", 710, -155, 130)), Tucked("mouse", -410, 1),
            AsOne(Pic("⏰", 105, -280, 170), Pic("nightcap", 130, -200, 100)), Pic("🐦", -260, -280, 150), InBed("☎️", 205), Tucked("🐮", 835, .6f), Tucked("pip", -620, .9f),
        ];
        // As wide as the stage, and room for everybody. Cat, clock and bird lie on the blanket.
        static Node[] Bed(Node fox, Node[] sleepers) =>
        [
            Scenic.Plank(0, -150, 1860, 330),
            .. SideBySide(5, 365).Zip(new Color[] { "#FFC4D6", "#FFE3A1", "#B9E8CF", "#B9C8FF", "#E2C6FF" }, (x, color) => Flat("pillow", x, -130, 345, 200, color, 70)),
            Pic("🧸", -820, -110, 200),
            fox,
            .. sleepers.Where((_, i) => i is not (1 or 5 or 6)),
            Duvet(0, -390, 1900, 370, Color.Blue),
            sleepers[1],
            .. sleepers[5..7],
        ];
        // Only the face looks out.
        static Node Tucked(string who, float x, float size) => Friend(who, x, Pose.Stand, size, -100 - 438 * Role.Of(who).Size * size).Feels(Feeling.Asleep);
        // A thing has no sleeping face, so a nightcap does it: 30 to the right of its middle and
        // 100 above.
        static Node InBed(Sprite thing, float x) => AsOne(Pic(thing, x, -105, 210), Pic("nightcap", x + 30, -5, 125));
    }
}
