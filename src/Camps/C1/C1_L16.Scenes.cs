using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox can't sleep. What's that sound?</summary>
public sealed class C1_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's that sound?", "👂");

    public override Place[] Places =>
        [Place.Bedroom, Place.LivingRoom, Place.Garden, Place.Street, Place.Kitchen, Place.Park, Place.LivingRoom, Place.Bedroom];

    public override string[] Hosts => ["pip", "fox"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("closed fridge", 512, () => Small(false));
        Sprite.Paint("open fridge", 512, () => Small(true));

        static Node Small(bool open)
        {
            var fridge = Fridge(0, -245, "🥛", "🧀", "🍰", "🍎", "🥕", "🥚");
            fridge.Zoom = .7f;
            if (open) fridge.Opened();
            return Group("", 0, 0, 500, 500, fridge);
        }
    }

    static readonly Clip bell = "tune@bell:E6:0.45 C6:0.45 E6:0.45 C6:0.6",
    drum = "fx:drumroll",
    clock = "tune@xylophone:C6:0.5 G5:0.5 C6:0.5 G5:0.5",
        phone = "tune@bell:A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.5 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.07 A5:0.07 E6:0.4",
        bird = "tune@flute:E7:0.1 G7:0.1 E7:0.35 E7:0.1 G7:0.1 E7:0.1 G7:0.4",
        rain = "tune@marimba:A6:0.13 E6:0.09 G6:0.2 D6:0.11 B6:0.08 E6:0.17 A6:0.1 C6:0.15 G6:0.09 E6:0.2 B6:0.12 D6:0.1 A6:0.3";

    /// <summary>Swings as long as it is there.</summary>
    static Node Ringing(Sprite thing, float x, float y, float size, float angle = 14, float seconds = .5f) =>
        Ringing(Pic(thing, 0, 0, size), x, y, angle, seconds);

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
    static Node Awake(Feeling feels, float x = 280)
    {
        var (bed, fox) = (C1_L09.Sleeper("fox", x, Color.Blue), Friend("fox", 0, Pose.Stand, .88f, 15).Feels(feels).Turned(-90));
        fox.Name = "awake";
        // His head is where the sleeper's was, and his tail behind the side of the bed.
        fox.Position = new(190 - .73f * fox.Height, 45);
        bed.Add(fox, bed["fox"].Index);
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
        return Scene(part,
            Page(new Backdrop(Place.Bedroom, Mood.Night), Awake(Feeling.Surprised), Friend("pip", -1150).Walks(-480).Does(Pose.Mouth, 1.8f)),
            // The window is behind him.
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("fox", 330, Pose.Stand, 1.1f).Walks(-110, .1f).Does(Pose.Listen, 1.2f).Feels(Feeling.Surprised, 1.2f).Sounds(bell, .8f),
                Friend("pip", 480, Pose.Think, 1.05f)),
            Page(new Backdrop(Place.Garden, Mood.Night),
                Group("cow", 300, -100, 0, 0, Pic("🐄", 0, 0, 520), Bell(-165, -45, 120)).Moves(340, -100, .2f, .3f).Moves(290, -100, .5f, .3f)
                    .Moves(340, -100, .8f, .3f).Moves(290, -100, 1.1f, .3f).Moves(340, -100, 1.4f, .3f).Moves(290, -100, 1.7f, .3f).Sounds(bell, .3f),
                Friend("pip", -760, holds: "🔦").Walks(-400, .1f).Feels(Feeling.Laughs, 1.8f)),
            Page(new Backdrop(Place.Bedroom, Mood.Rain | Mood.Night), Hidden(), Friend("pip", -480, Pose.Listen, 1.05f).Sounds(rain, .6f)),
            Page(new Backdrop(Place.Garden, Mood.Night | Mood.Rain),
                Figure("☂️", -110, 190, 560),
                Friend("pip", -190, Pose.Hold, 1.15f).Does(Pose.Listen, .8f).Feels(Feeling.Happy),
                Friend("🐸", 460, Pose.Dance, .8f)),
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                EmptyBed(),
                Friend("fox", 230, Pose.Jump, 1.05f, -190).Moves(-90, Ground, .5f, .6f).Feels(Feeling.Scared).Sounds(drum, .1f),
                Friend("pip", -600, Pose.Ears).Feels(Feeling.Surprised)),
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
                Friend("bear", 300, Pose.Drum, 1, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired).Sounds(drum, 2.4f),
                Friend("fox", -330, Pose.Ears),
                Friend("pip", -720, Pose.Ears)),
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                // He thinks of a big one.
                Scenic.Oval(-190, 190, 50, 44, Color.White),
                Scenic.Oval(-100, 215, 80, 66, Color.White),
                Scenic.Oval(330, 110, 760, 600, Color.White, "#DCE6FF"),
                Friend("🐾🦁", 350, Pose.Stand, 1.05f, -130).Feels(Feeling.Angry).Turns(4, .3f, .15f).Turns(-4, .5f, .15f).Turns(4, .7f, .15f).Turns(0, .9f, .15f),
                Friend("fox", -370, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Friend("pip", -730, Pose.Ears).Feels(Feeling.Scared)),
            Page(new Backdrop(Place.Kitchen, Mood.Night),
                Fridge(700, Ground, "🥛", "🧀", "🍎"),
                Friend("fox", 160, Pose.Stand, 1.2f).Feels(Feeling.Hungry).Gets("🍞", 2.2f).Does(Pose.Eat, 2.6f),
                Friend("pip", -190, Pose.Listen, 1.05f).FacingRight().Does(Pose.Laugh, 1.3f)),
            // He snores, and now nobody else can sleep.
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Shaking(Pic("🐮", -556, 190, 200)),
                Flat("bar", -556, 215, 14, 300, "#A79CD6", 0),
                C1_L09.Sleeper("fox", 390, Color.Blue),
                Pic("💤", 640, 150, 130).Comes(.4f).Grows(2.4f, .8f, 2),
                Friend("bear", -250, Pose.Ears, .95f, wears: "nightcap").Dressed("#8FB8F2", "#8FB8F2").Feels(Feeling.Tired),
                Friend("pip", -790, Pose.Wave, .9f).Does(Pose.Ears, 2.4f).Feels(Feeling.Tired, 2.4f)));

        static Node Hidden()
        {
            var bed = Awake(Feeling.Scared);
            bed["blanket"].Moves(-70, 55, .9f, .2f).Grows(1.12f, .9f, .2f).Turns(2, 1.2f, .1f).Turns(-2, 1.4f, .1f).Turns(2, 1.6f, .1f).Turns(0, 1.8f, .1f);
            return bed;
        }
        static Node EmptyBed()
        {
            var bed = C1_L09.Bed("fox", 430, Color.Blue);
            bed["fox"].Hide();
            return bed;
        }
        static Node Shaking(Node cow)
        {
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
        part.clipTalks =
        [
            Spoken("Ding, ding! It's a bell!", "pip"),
            Spoken("Boom, boom! It's a drum!", "bear"),
            Spoken("It's Zarir! He talks and talks!", "fox"),
        ];
        static Node Listening(string who) => Page(Place.LivingRoom, Friend(who, 0, Pose.Listen, 1.35f).Feels(Feeling.Surprised));
        part.normalPanel = new Node("normal")
        {
            With =
            {
                Listening("fox"),
                Later(Page(Place.LivingRoom,
                    Friend("pip", -400, Pose.Listen, 1.15f).FacingRight(),
                    Table(330, Ground, 480, 240),
                    Ringing("☎️", 330, 55, 350, 5, .12f).Sounds(phone, 1.8f))),
                Later(Page(new Backdrop(Place.Bedroom, Mood.Day),
                    Friend("pip", -400, Pose.Listen, 1.15f).FacingRight(),
                    Table(330, Ground, 440, 240, Color.Purple),
                    Ringing("⏰", 330, 55, 350, 5, 1).Sounds(clock, 1.8f))),
                Later(Listening("fox")),
                Later(Page(Place.Garden,
                    Pic("scenery/cherry", 470, 20, 780),
                    Friend("fox", -300, Pose.Listen, 1.15f).FacingRight(),
                    Pic("🐦", 400, 190, 300).Moves(360, 250, .6f).Moves(430, 190, 1.8f).Sounds(bird, 1.6f))),
                Later(Page(new Backdrop(Place.Garden, Mood.Rain),
                    Figure("☂️", -80, 230, 600),
                    Friend("fox", -180, Pose.Listen, 1.1f).Sounds(rain, 1.6f),
                    Friend("🐸", 480, Pose.Jump, .8f))),
                Later(Listening("pip")),
                Later(Page(Place.Park,
                    Friend("fox", -300, Pose.Shout, 1.2f).FacingRight(),
                    Waves(-90, 110, 1),
                    Friend("pip", 260, Pose.Listen, 1.2f).Turns(8, .5f, .3f))),
                Later(Page(Place.Park,
                    Friend("pip", -300, Pose.Shout, 1.25f).FacingRight(),
                    Waves(-90, 130, 1),
                    Friend("fox", 260, Pose.Listen, 1.2f).Turns(8, .5f, .3f))),
                Later(Page(Place.Party,
                    Together("fox", Pose.Hug, "pip", -330, 1.15f),
                    Friend("bear", 340, Pose.Clap),
                    Friend("zarir", 740, Pose.Shout))),
            },
        }.Fill();
        part.itemsList =
        [
            Later(Page(Place.LivingRoom,
                Friend("pip", -520, Pose.Jump, 1.15f),
                Ringing(Group("hanging", 0, 0, 0, 0, Flat("cord", 0, -150, 14, 380, "#D9604F", 7), Pic("🔔", 0, -510, 440)), 150, 560, 7, .7f)
                    .Sounds(bell, 0).Sounds(bell, 2.2f))),
            Later(Page(Place.Garden, Friend("bear", 0, Pose.Drum, 1.35f).Feels(Feeling.Happy).Sounds(drum, 0), Friend("fox", -620, Pose.Dance))),
            Later(Page(Place.Street,
                Friend("zarir", 60, Pose.Cheer, 1.2f).Feels(Feeling.Shouts).Walks(260, 1.2f).Walks(-60, 2.6f),
                Friend("fox", -640, Pose.Ears).Feels(Feeling.Tired),
                Friend("pip", 700, Pose.Sit).Feels(Feeling.Tired))),
        ];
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

    // A garden party by night, with lights in the tree. Whoever is found is heard.
    public Node V3() => SearchWithTorch(words, Place.Garden)
        .Placed(("drum", -590, -65, 560), ("bird", 800, 45, 240), ("talk", -30, -55, 580), ("listen", 440, -120, 450))
        .InTheLight(
            ("drum", Pic("🎵", 150, 120, 80).Bobs(150, 150, 0, .5f).Sounds(drum, .1f)),
            ("bird", Pic("🎶", -170, 110, 130).Bobs(-170, 150, 0, .5f).Sounds(bird, .1f)),
            ("talk", Pic("💬", 150, 130, 110).Comes(.1f)),
            ("listen", Pic("💛", 10, 205, 80).Comes(.1f)))
        .Lying(AsOne(
        [
            .. new[] { -590, -30, 440 }.Select(x => Pic("soft light", x, -80, 760)),
            .. new[] { -270, 410 }.SelectMany(x => new[] { Pic("scenery/fairy lights", x, 300, 760), Pic("scenery/fairy lights lights", x, 300, 760) }),
        ]));

    public Node V4()
    {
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
        part.problems = [.. things.Select(t => new Question { _questionAudio = t.Sound })];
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
        // Whatever is found comes out into the street.
        Node[] outside =
        [
            // A hat for Pip.
            Pic("🔔", -230, 128, 230).Moves(-500, 400, 0, .35f).Moves(-760, 250, .35f, .3f).Turns(12, .7f, .2f).Turns(-12, .9f, .2f).Turns(12, 1.1f, .2f).Turns(0, 1.3f, .2f),
            AsOne(Friend("bear", 586, Pose.Drum, 1, -250).Moves(200, Ground, 0, .5f), Friend("mouse", 1100, Pose.Dance).Walks(620, .3f)),
            // It runs away from Grandma.
            AsOne(Pic("☎️", 178, 128, 210).Moves(120, -250, 0, .4f).Moves(-450, -250, .6f, 1.6f), Friend("grandma", 1150).Walks(-60, .2f)),
            AsOne(Pic("🌧️", -230, -172, 230).Moves(-300, 210, 0, .5f).Grows(1.6f, 0, .5f), Friend("🐸", -300, Pose.Dance, .7f)),
            Pic("⏰", 586, 128, 230).Moves(480, -230, 0, .3f).Moves(300, 60, .3f, .25f).Moves(120, -230, .55f, .25f).Moves(-60, 60, .8f, .25f).Moves(-240, -230, 1.05f, .25f)
                .Turns(360, .3f, 1).Turns(345, 1.4f, .15f).Turns(375, 1.6f, .15f).Turns(345, 1.8f, .15f).Turns(360, 2, .15f),
            Friend("🐮", 178, Pose.Dance, 1.1f, -250).Moves(-300, Ground, 0, .5f),
        ];
        foreach (var (i, comes) in outside.Index()) (outside[i] = Later(AsOne(comes))).Touchable = false;
        // The sounds come out of the windows of a house. At the end all fall asleep.
        // Nobody there can sleep.
        Node[] pictures =
        [
            AsOne(Friend("jun", -75, Pose.Ears, .37f, -120), Pic("🔔", 75, 10, 160)),
            Pic(Doing("bear", Pose.Drum), 0, 0, 235),
            AsOne(Friend("grandma", -80, Pose.Stand, .37f, -120).Feels(Feeling.Tired), Pic("☎️", 70, -35, 160)),
            AsOne(Friend("🐸", -75, Pose.Stand, .33f, -120), Pic("🌧️", 45, 25, 180)),
            AsOne(Friend("mouse", -80, Pose.Ears, .4f, -120).Feels(Feeling.Tired), Pic("⏰", 70, -30, 160)),
            Friend("🐮", 0, Pose.Wave, .39f, -120),
        ];
        part.itemsList = [.. things.Select((t, i) => Group($"window {i}", -230 + i * 2 % 3 * 408, i % 2 == 0 ? 128 : -172, 340, 256,
            Group("dark room", 0, 0, 340, 256, new Shape { Color = "#A3AEE6", Bottom = "#8391D6", Radius = 30, Border = 14, BorderColor = Color.White }),
            Lit(pictures[i], outside[i]),
            Scenic.Plank(0, -134, 380, 34),
            pictures[i],
            Later(Group("asleep", 0, 0, 312, 228, Flat("night", 0, 0, 312, 228, ((Color)"#262A5E").Fade(.62f), 22), Pic("💤", 95, 55, 105, new Springy()))))
            .Calls(part.ClickCard, i))];
        var scene = Scene(part, new Backdrop(Place.Street, Mood.Night),
            House(),
            Pic("scenery/bush", -440, -285, 280),
            Pic("scenery/bush", 800, -285, 280),
            Pic("🐈", -150, 470, 150),
            Group("sound", 0, 0, 0, 0, part.loopAudio),
            part.wrongSign = WrongSign(170));
        foreach (var window in part.itemsList) scene.Add(window);
        scene.Add(Friend("pip", -760, Pose.Listen).FacingRight());
        foreach (var comes in outside) scene.Add(comes);
        scene.Add(part.cursorObj = Later(Finger()));
        return scene;

        // Of boards, and with shingles on its roof.
        static Node House() => Group("house", 178, 60, 1560, 860,
        [
            new Still(),
            Scenic.Plank(420, 370, 120, 150, "#D98A6E"),
            .. SideBySide(8, 80).Select(y => Scenic.Plank(0, -y - 90, 1360, 84, "#B7A3EA")),
            .. SideBySide(3, 62).SelectMany((y, row) => SideBySide(13 - row, 114).Select(x => Scenic.Plank(x, 290 + y, 120, 96, row == 1 ? "#E0705F" : "#EC8270"))),
        ]);

        // The light goes on, and nobody is at home.
        static Node Lit(Node waits, Node does)
        {
            var light = RightMark(340, 256);
            light.Add(Flat("light", 0, 0, 328, 244, "#FFF0A8", 30), 0);
            light.Add(new ComesAlive { Waits = waits, Does = does, Stays = false });
            return light;
        }
    }

    public Node V5()
    {
        var talk = Dialogue(
            ("fox right phones", "Hello! Who is talking?", "open fridge at 775 -40 size 1.6, grandma left phones at 390"),
            ("grandma right phones", "It's Grandma! Do you hear the rain?", "fox left phones"),
            ("fox left phones happy", "Yes! And I hear a bird.", "grandma right phones, 🐦 at 15 190 size .5"),
            ("grandma right phones surprised", "Boom, boom! Is it a drum?", "fox left phones hungry"),
            ("fox left phones hungry", "No, Grandma. It's my tummy!", "grandma right phones surprised"),
            ("grandma laughs points", "Oh! You're in my kitchen!", "open fridge becomes closed fridge, fox yummy eats 🍰")).In(Mood.Rain);
        // Until the last line nobody sees that they are in one room.
        foreach (var page in talk.Children.Take(5)) page.Fill().Add(Group("another room", -580, 0, 800, 1080,
            new Mask(),
            Group("view", 580, 0, 1920, 1080, new Backdrop(Place.LivingRoom, Mood.Rain)),
            Scenic.Box(385, 0, 44, 1100, 0, Color.White)));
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
            [(-118, 75, 150), (695, -250, 165), (850, -258, 175), (610, 0, 220), (-618, -112, 170), (455, -175, 190), (-810, -265, 170)];
        part.problems = [.. things.Select(t => Ask(t.Line))];
        List<Node> came = [];
        part.itemsList = [.. things.Select((t, i) =>
        {
            var (x, y, size) = places[i];
            var (mark, picture) = (Unframed(size, size), Pic(t.Picture, 0, 0, size));
            // What is heard comes to Fox, over the grass if it can't fly; what is talked about, into a bubble at Pip's mouth.
            var isSaid = t.Line.StartsWith("Pip");
            var (toX, toY) = isSaid ? (275, 272) : i == 0 ? (-540, 215) : (-118, -270);
            // With the ball, which is the last, they play.
            var comes = i == things.Length - 1 ? Thrown(Pic(t.Picture, x, y, size)) : AsOne(
                isSaid ? AsOne(Bubble(205, 158, 46, 38), Bubble(275, 272, 230, 210)).Comes(.3f).Leaves(2.8f) : null,
                Pic(t.Picture, x, y, size).Moves(toX, toY, 0, .6f).Grows((isSaid ? 150 : 180) / size, 0, .6f).Sounds(t.Sound, .5f)
                    .Turns(12, .6f, .2f).Turns(-12, .9f, .2f).Turns(12, 1.2f, .2f).Turns(0, 1.5f, .2f).Grows(.05f, 2.6f, .2f).Leaves(2.8f));
            comes.Touchable = false;
            came.Add(Later(comes));
            mark.Add(new ComesAlive { Waits = picture, Does = comes });
            return Group($"thing {i}", x, y, size, size,
                new Shape { Color = Color.Clear },
                mark,
                picture).Calls(part.TakeItem, i);
        })];
        part.tutorialTarget = part.itemsList[0];
        part.tutorialTarget.Add(Flat("arm", -52, 73, 130, 14, "#5B6480", 7));
        // One holds a hand behind his ear, the other one calls.
        part.listenHenry = Group("who listens", -335, -80, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "fox", Pose.Listen, false),
            Later(Turned("turned left", "fox", Pose.Listen, false)),
            Later(Turned("turned right", "fox", Pose.Listen, true))).Calls(part.ClickHenry, 0);
        part.talkAnimator = new Animator { Motions =
        [
            Only("Talk Normal", "rests"),
            Only("Talk Left", "turned left"),
            Only("Talk Right", "turned right"),
        ] };
        part.talkHenry = Group("who talks", 110, -80, 350, 540,
            new Shape { Color = Color.Clear },
            Unframed(350, 540),
            Turned("rests", "pip", Pose.Shout, true),
            Later(Turned("turned left", "pip", Pose.Shout, false)),
            Later(Turned("turned right", "pip", Pose.Shout, true)),
            part.talkAnimator).Calls(part.ClickHenry, 1);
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
            var mark = RightMark(width, height);
            mark.Get<Shape>()!.Border = 0;
            return mark;
        }
        static Motion Only(string name, string child) => new()
        {
            Name = name,
            Tracks = [.. new[] { "rests", "turned left", "turned right" }.Select(c => Track.Of(c, Moves.Shown, (0, c == child ? 1 : 0)))],
        };
        static Node Turned(string name, string who, Pose pose, bool isRight)
        {
            var friend = Friend(who, 0, pose, who == "fox" ? .82f : .95f, -260);
            friend.Get<Actor>()!.FacesRight = isRight;
            return Group(name, 0, 0, 350, 560, friend, who == "pip" ? Waves(isRight ? 115 : -115, 120, isRight ? 1 : -1) : null);
        }
    }

    public Node V7()
    {
        const string opening = "We want to make music. Who plays with us?", end = "One, two, three! What a band!";
        var part = new C1_L16_V7 { opening = opening, openingClip = Spoken(opening, "fox"), end = end, endClip = Spoken(end, "fox") };
        (string Line, Clip Sound, (Sprite Thing, float X, float Y, float Size) One, (Sprite Thing, float X, float Y, float Size) Other)[] pairs =
        [
            ("Two bells, please! Ding, ding!", bell, ("🔔", -240, 290, 230), ("🛎️", 745, -35, 200)),
            ("Two drums, please! Boom, boom!", drum, ("🥁", -765, -205, 260), ("🪘", 500, -215, 270)),
            ("Two clocks, please! Tick, tock!", clock, ("🕰️", 375, 300, 230), ("⏰", 820, 295, 215)),
            ("Two birds, please! Tweet, tweet!", bird, ("🐦", -590, 215, 210), ("🦜", 90, 290, 240)),
            ("Two dogs, please! Woof, woof!", Spoken("Woof! Woof!", "bear"), ("🐩", 30, 0, 270), ("🐕", -450, -225, 290)),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line))];
        part.sounds = [.. pairs.Select(p => p.Sound)];
        (Sprite Thing, float X, float Y, float Size)[] things = [.. pairs.SelectMany(p => new[] { p.One, p.Other })];
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", t.X, t.Y, t.Size, t.Size,
            new Shape { Color = Color.Clear },
            Later(Pill("picked", 0, 0, t.Size * 1.15f, t.Size * 1.15f, Color.White.Fade(.7f))),
            Pic(t.Thing, 0, 0, t.Size)).Calls(part.ClickItem, i))];
        part.players = [.. things.Select((t, i) => Later(Group($"player {i}", t.X, t.Y, 0, 0,
            Ringing(t.Thing, 0, 0, t.Size, 11, .4f + i / 2 % 3 * .1f),
            Pic(i % 2 == 0 ? "🎵" : "🎶", t.Size * .42f, t.Size * .42f, 78, new Springy()))))];
        part.band = Later(Group("band", 0, 0, 0, 0, Friend("fox", -240, Pose.Dance, .8f), Friend("pip", 310, Pose.Dance, .85f)));
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom) { Without = Furnishing.Shelf },
            .. MusicRoom(),
            .. part.players,
            .. part.itemsList,
            part.band,
            part.wrongSign_1 = WrongSign(170),
            part.wrongSign_2 = WrongSign(170),
        ]);

        static Node[] MusicRoom() =>
        [
            Scenic.Plank(375, 178, 210, 34),
            Scenic.Plank(820, 178, 210, 34),
            Scenic.Plank(90, 162, 210, 26),
            Scenic.Plank(-240, 408, 90, 30),
            Furniture("sofa", 30, size: 1.15f),
            Table(745, -300, 300, 170),
        ];
    }

    public Node V8()
    {
        var part = new C1_L16_V8();
        (string Line, string Name, Sprite Card, string Right, Node Picture)[] questions =
        [
            ("Ding, ding, ding! It's so loud!", "bell", "🔔", "Good night, bell!", Friend("jun", 0, Pose.Ears, .46f, -138).Feels(Feeling.Scared)),
            ("Meow! It sings on the roof!", "cat", Doing("🐈", Pose.Cheer), "Good night, cat!", Pic("🏠", 0, 0, 250)),
            ("Drip, drop! Take your umbrella!", "rain", "🌧️", "Now the rain stops.", Pic("☂️", 0, 0, 230)),
            ("Boom! Bear, go to bed!", "drum", Doing("bear", Pose.Drum), "Good night, drum!", Friend("bear", 0, Pose.Stand, .4f, -138, wears: "nightcap")),
            ("Shh! Put your hand to your ear.", "listen", Doing("mouse", Pose.Listen), "Yes! Mouse listens.", Pic("👂", 0, 0, 220)),
            ("Tick, tock! It isn't morning!", "clock", "⏰", "Good night, clock!", Pic("🌙", 0, 0, 220)),
            ("Tweet! It sings in my tree.", "bird", "🐦", "Sleep well, bird!", Pic("🌳", 0, 0, 300)),
            ("Ring, ring! It's Grandma again!", "phone", Doing("grandma", Pose.Phone), "Bye-bye, Grandma!", Pic("☎️", 0, 0, 230)),
            ("Moo! Who is still awake?", "cow", Doing("🐮", Pose.Dance), "Good night, Cow!", Pic("🌿", 0, 0, 220)),
            ("Blah, blah, blah! Pip, go to sleep!", "talk", Doing("pip", Pose.Shout), "Pip talks and talks. Good night!", Pic("🛏️", 0, 0, 220)),
        ];
        part.problems = [.. questions.Select(q => Ask(q.Line))];
        part.cards = [.. questions.Select(q => new Card { _rightdescription = q.Right, _rightaudio = Spoken(q.Right) })];
        var answers = StageFor([.. questions.Select(q => (q.Name, q.Card))], Staging.Lanterns).Mixed().Calls(part.ClickItem);
        part.itemsList = answers.Cards;
        foreach (var (i, card) in part.itemsList.Index())
        {
            // Five at a time hang there, large: three, and two below them.
            var place = (i * 3 + i / C1_L16_V8.AtOnce * 2) % C1_L16_V8.AtOnce;
            (card.Zoom, card.Position) = (1.14f, new(place < 3 ? -215 + place * 435 : 2 + (place - 3) * 435, place < 3 ? 205 : -150));
            card.Active = i < C1_L16_V8.AtOnce;
            var asleep = Later(Group("asleep", 0, 0, 0, 0,
                Scenic.Oval(0, 0, card.Width * .98f, card.Height * .98f, ((Color)"#2B2C6B").Fade(.8f)),
                Pic("💤", card.Width * .24f, card.Height * .2f, 90)).Comes(1.6f));
            asleep.Touchable = false;
            card.Add(asleep);
        }
        // What is asked for is seen in his window.
        part.descImg = Group("picture", -590, 225, 330, 315,
        [
            new Shape { Color = "#5B6CB8", Bottom = "#8C7BC8", Radius = 40, Border = 18, BorderColor = Color.White, Shadow = 10 },
            .. questions.Select(q => Later(Group("", 0, 0, 296, 281, new Mask { Radius = 30 }, q.Picture))),
        ]);
        part.sleeper = Group("sleeper", -705, -255, 0, 0,
            Small(SitsUp()),
            Later(Small(Awake(Feeling.Surprised))),
            Later(Small(Awake(Feeling.Tired))),
            Later(Small(Awake(Feeling.Asleep))),
            Later(Small(C1_L09.Sleeper("fox", 0, Color.Blue))));
        // His room is dark, so that the lanterns shine. They hang from the ceiling.
        answers.Scenery.Add(Group("dark room", 0, 0, 0, 0,
        [
            Flat("darkness", 0, 0, 1960, 1120, "#12163F70", 0),
            .. part.itemsList.Select(card => card.Position).Distinct().Select(at => Flat("string", at.X, (at.Y + 550) / 2, 6, 550 - at.Y, "#FFE9A8", 3)),
        ]));
        var scene = WithCounter(Scene(part, [answers.Scenery, .. part.itemsList, part.descImg, part.sleeper, part.wrongSign = WrongSign(180)]), part,
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                C1_L09.Sleeper("fox", 400, Color.Blue),
                Big("💤", 590, 190, 210).Comes(.6f).Grows(1.4f, 1, 1.5f),
                InBed("☎️", -330, Color.Green),
                InBed("⏰", -120, Color.Yellow),
                InBed("🔔", 90, Color.Purple),
                Friend("pip", -680).Does(Pose.Mouth, .8f).Does(Pose.Wave, 2.8f)));
        return On(Place.Bedroom, scene).Ends("pip", "Shh! Now they all sleep.");

        // Whatever was loud lies under a blanket of its own.
        static Node InBed(Sprite thing, float x, Color blanket) => Group("in bed", x, -200, 0, 0,
            Pic(thing, 0, 62, 190),
            Duvet(0, -45, 220, 125, blanket));
        static Node SitsUp()
        {
            var bed = C1_L09.Bed("fox", 0, Color.Blue);
            (bed["fox"].Get<Actor>()!.Pose, bed["fox"].Get<Actor>()!.Feeling) = (Pose.Sit, Feeling.Scared);
            return bed;
        }
        static Node Small(Node bed)
        {
            (bed.Position, bed.Zoom) = (default, .53f);
            return bed;
        }
    }
}
