using System.Runtime.CompilerServices;
using static Kestova.Camps.Musicians;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Four old animals want to be musicians. Their first concert is so loud that the audience runs away and leaves them its house and its cake.</summary>
public sealed partial class C8_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The town musicians", "🫏");

    public override Place[] Places =>
    [
        Place.Farm,
        Place.Theatre,
        Place.Forest,
        Place.Hills,
        Place.Forest,
        Place.Night,
        Place.Farm,
        Place.Theatre,
    ];

    public override string[] Hosts => ["mei", "panda", "jun", "mei", "owl", "mei", "mei", "zarir"];

    public override Word[] Words =>
    [
        new("cockerel", Rooster),
        new("robber", Robber),
        new("musician", Musician),
        new("lived", Lived),
        new("stood", Stood),
        new("shouted", Shouted),
    ];

    public override Phrase[] Phrases => ["They lived in the forest.", "The cat stood on the dog."];

    public override Phrase[] Tale => ["Four old animals wanted to be musicians.", "They stood on each other and sang at a window, and the robbers ran away for ever."];

    const string Lived = "four in a house", Stood = "cat on a dog", Hut = "mountain-hut";

    static readonly Sprite
        Musician = Doing("mei", Pose.PlayTheViolin),
        Shouted = Doing("zarir", Pose.Shout);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Lived, () => [Home(0, -60, .6f)]);
        Sprite.Paint(Stood, () => [Animal(Dog, 0, .95f, -320), Animal(Cat, 30, .7f, 0)]);
    }

    // A house without its front wall: in each of its rooms one of the four is at home.
    static Node Home(float x, float y, float size)
    {
        const float wide = 470, high = 265, floor = -100;
        static Node Room(int number, Color paper, params IEnumerable<IPiece?> with) => Group("room", (number % 2 - .5f) * (wide + 20), 100 - number / 2 * (high + 20), wide, high,
        [
            new Mask { Radius = 12 },
            Flat("paper", 0, 0, wide, high, paper, 0),
            Flat("boards", 0, 22 - high / 2, wide, 44, "#D9A06B", 0),
            .. with,
        ]);
        return Group("home", x, y, 0, 0,
            Scenic.Cut("M -580 0 L 0 -300 L 580 0 Z", 20, "#C9574B", "#9E3F3A").At(0, 250),
            Scenic.Plank(0, -44, 1020, 600),
            Room(0, "#8FA6E8", Pic("🛏️", 30, -20, 330), Animal(Donkey, 30, .45f, floor + 50, pose: Pose.Sleep), Pic("💤", -150, 70, 90).Floating()),
            Room(1, "#A8E0E6", Animal(Dog, 0, .5f, floor, pose: Pose.Cheer), Pic("🛁", 0, -50, 330)),
            Room(2, "#FFD98A", Animal(Cat, 90, .5f, floor, pose: Pose.Eat), Pic("🎂", -70, -55, 120), Pic("🪟", -150, 60, 100).Floating()),
            Room(3, "#F4B6C8", Furniture("sofa", 0, -70, .6f), Animal(Rooster, 0, .4f, floor + 40, pose: Pose.Sit))).Sized(size);
    }

    static Node AtNight(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night), with);

    // The robbers' room. Nobody has washed up.
    static Node Robbers(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Room, Mood.Night),
    [
        Flat("window", -560, 210, 420, 400, "#7A4E33", 20),
        Flat("sky", -560, 210, 370, 350, "#24305E", 12),
        .. with,
    ]);

    static Node Cake(float x) => Group("meal", x, 0, 0, 0, Table(0, Ground, 560, 230, "#E5705A"), Pic("🎂", 0, 0, 260));

    // As one sees it from the table.
    static Node Bursts(string who, float size, float x, Node robber) => View(new(Place.Room, Mood.Night), 1.4f, x / -2, 60,
        Flat("window", x, 90, 900, 900, "#7A4E33", 20),
        Flat("sky", x, 90, 830, 830, "#24305E", 12),
        Pic("🌕", x - 260, 370, 190).Floating(),
        Flat("sill", x, -350, 1000, 60, "#7A4E33", 14),
        AsOne(Animal(who, x, size, -300, x < 0, Pose.Jump)).Trembles(.2f),
        Pic("💥", x > 0 ? x - 470 : x + 470, 260, 280).Floating().Comes(.2f),
        robber);

    public Node V1() => Story(
        ([(Donkey, "I'm old. I want to be a musician in town!")],
            View(new(Place.Farm, Mood.Evening), 1.3f, -200, 40,
                Pic("sack", 640, -250, 330),
                Pic("sack", 420, 20, 280).Moves(400, -280, .5f, .5f).Turns(60, .5f, .5f),
                Plays(Donkey, "🎸", -60, 1.65f, -420))),
        ([(Dog, "I'm too slow for cats. Do you need a drum?")],
            View(Place.Hills, 1.3f, Mood.Day,
                Animal("black cat", -100, .9f, -190, pose: Pose.Jump).Moves(-1200, -60, .3f, 1.4f),
                Animal(Donkey, -560, 1.15f, -400, true),
                Animal(Dog, 240, 1.65f, -390, pose: Pose.Hold),
                Pic("🪣", 240, -320, 300).Turned(180).Bobs(0, -24, .3f).Bobs(0, -24, 1).Bobs(0, -24, 1.7f))),
        ([(Cat, "I'm too slow for mice. I can sing all night!")],
            View(new(Place.Street, Mood.Evening), 1.2f, 0, 40,
                Pic("🌕", 250, 190, 560).Floating(),
                Flat("wall", 330, -250, 1100, 380, "#BDB2C2", 24),
                Flat("top", 330, -56, 1140, 50, "#998EA5", 20),
                Animal(Cat, 260, 1.25f, -35, pose: Pose.Cheer),
                Pic("🎵", 560, 300, 170).Floating().Comes(.5f),
                Animal("🐁", 980, .7f, -30).Moves(560, -30, .3f, 1.6f),
                Animal(Donkey, -640, 1, -400, true),
                Animal(Dog, -290, 1, -400, true, Pose.Sit),
                Pic("👞", -1050, 300, 170).Moves(1100, 260, 2.4f, 1.3f).Turns(400, 2.4f, 1.3f))),
        ([(Rooster, "The farmer bought an alarm clock. I'm free!")],
            View(new(Place.Farm, Mood.Evening), 1.2f, 0, 40,
            [
                .. SideBySide(5, 440).Select(x => Pic("fence", x, -250, 450)),
                Animal(Rooster, 180, 1.45f, -110, pose: Pose.Cheer),
                Pic("⏰", -430, 40, 330).Wobbles(14, .2f, .1f).Wobbles(14, .7f, .1f).Wobbles(14, 1.2f, .1f),
            ])),
        ([(Donkey, "It's a long way to town. Look, a light!")],
            View(Place.Forest, 1.2f, Mood.Night,
                Pic("soft light", 620, 20, 900).Floating(),
                Pic(Hut, 620, -60, 520),
                Animal(Donkey, -60, 1.35f, -400, true),
                Animal(Dog, -420, 1, -400, true),
                Animal(Cat, -690, .8f, -400, true),
                // His feet hurt.
                Animal(Rooster, -150, .5f, -60, true),
                Near("bush", -880, -470, 620))),
        ([(Dog, "Let's play for our supper.")],
            AtNight(Place.Forest, Pic("🌕", 120, 50, 960).Floating(), Pic(Hut, -700, 0, 330), Stand(40, 1.05f, y: -430, climbs: true))),
        ([(Rooster, "One, two … what comes after two?")],
            AtNight(Place.Forest,
                Pic("🌕", 120, 50, 960).Floating(),
                Pic(Hut, -700, 0, 330),
                Stand(40, 1.05f, y: -430).Turns(5, .2f, .5f).Turns(-5, .8f, .6f).Turns(4, 1.5f, .6f).Turns(-4, 2.2f, .6f).Turns(0, 2.9f, .4f))),
        // One after the other bursts in at the window.
        ([(Donkey, "Hee-haw!")], Bursts(Donkey, 1.4f, -380, Friend(Robber, 640, Pose.Eat, 1.05f, -420, "🍰").Feels(Feeling.Surprised))),
        ([(Dog, "Woof!")], Bursts(Dog, 1.9f, 330, Friend(Robberess, -560, Pose.Shoulders, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Cat, "Meow!")], Bursts(Cat, 2, -330, Friend(Robber, 520, Pose.Ears, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Rooster, "Cock-a-doodle-doo!")], Bursts(Rooster, 1.35f, 300, Friend(Robber, -400, Pose.Fall, 1.1f, -420).Feels(Feeling.Scared))),
        ([(Robber, "A monster with four voices!")],
            View(Place.Hills, 1.2f, Mood.Night,
                Pic("soft light", 720, 60, 700).Floating(),
                Pic(Hut, 720, 20, 400),
                Pic("👞", 380, -330, 170),
                Friend(Robberess, 220, Pose.Run, 1).Walks(-560, .1f).Feels(Feeling.Scared),
                Friend(Robber, 460, Pose.Run, 1.35f, -430).Walks(-60, .1f).Feels(Feeling.Scared))),
        ([(Cat, "Where's our audience?")],
            Robbers(
            [
                // A table is their stage.
                Table(130, Ground, 1250, 190, "#E5705A"),
                Plays(Dog, "🥁", -290, .9f, -140),
                Plays(Cat, "🎤", 120, 1.2f, -140),
                Plays(Rooster, "🎺", 540, .9f, -140),
                // One sees them from the last row.
                .. SideBySide(6, 320).Select(x => Pic("🪑", x, -290, 360)),
            ])),
        ([(Donkey, "What a day for a musician! They gave us their house.")],
            Robbers(
                Animal(Cat, -450, 1.25f, right: true, pose: Pose.Bow),
                Animal(Dog, 330, 1.2f, pose: Pose.Bow),
                Animal(Donkey, 730, 1.3f, pose: Pose.Cheer),
                // He has no table manners.
                Animal(Rooster, -30, .75f, -30, pose: Pose.Cheer),
                Pic("🎂", -20, -170, 380))),
        ([(Robber, "No more music, please!")],
            View(Place.Hills, 1.2f, Mood.Night,
                Pic("🌕", -560, 280, 260).Floating(),
                Friend(Robber, -260, Pose.Ears, 1.35f, -420).Feels(Feeling.Worried),
                // Somebody has come along.
                Plays(Rooster, "🎺", 360, .95f, -400).Moves(360, -110, .5f, .4f),
                Pic("🎶", 680, 260, 220).Floating().Comes(1),
                Pic("sack", 360, -230, 440)))).Voiced();

    public Node V3()
    {
        const float size = .84f, x = 60, foot = -205;
        (string Who, string Reply)[] four =
        [
            (Donkey, "Don't laugh, or we all fall! Who's next?"),
            (Dog, "Sorry about the mud! Who isn't afraid of me?"),
            (Cat, "Your back is warm. And who wants the view?"),
            (Rooster, "I can see a cake, and I can see a man!"),
        ];
        string[] voices = ["grandpa", "dad", "mei", "jun"];
        (string Name, Sprite? Picture)[] cards =
        [
            ("donkey", Donkey),
            ("dog", Dog),
            ("cat", Cat),
            ("cockerel", PictureOf("cockerel")),
            ("robber", Doing(Robber, Pose.Head)),
        ];

        // The hut stands on a knoll, so its window is high.
        Node House(float x = -620, float size = 1) => Group("house", x, 130, 0, 0,
            Scenic.Oval(0, -480, 1000, 620, "#3F7A58", "#2F6248"),
            Pic(Hut, 0, 0, 760).Floating(),
            Flat("frame", -10, -66, 400, 270, "#5B3A28", 20),
            Flat("light", -10, -66, 360, 230, "#FFE07A", 12)).Sized(size);
        Node Spot(string name, Vector2 at, float across, Node who) => LookFirst.PlaceFor(name, at.X, at.Y, across, who);
        Node Grass() => Flat("grass", 0, -330, 1960, 430, "#3F7A58", 0);

        return LookFirst.ThenBring(new Collider_Drag5(), Place.Forest,
            [
                ("jun", "Four friends and one high window! We need a tower.",
                    AtNight(Place.Forest,
                        House(),
                        Animal(Donkey, 60, 1.15f),
                        Animal(Dog, 400, .85f),
                        Animal(Cat, 630, .72f),
                        Animal(Rooster, 830, .62f))),
                ("jun",
                    "The donkey is strong, so he stood on the grass.",
                    AtNight(Place.Forest, House(), Animal(Donkey, 200, 1.6f).Grows(1.05f, .5f, .4f).Grows(1, 1.2f, .4f))),
                ("jun", "The dog stood on his back, and then came the cat.",
                    AtNight(Place.Forest, House(), Stand(200, .95f, 3).Turns(4, 1, .5f).Turns(-4, 1.7f, .5f).Turns(0, 2.4f, .4f))),
                ("jun", "I'm a light cockerel. Guess where I stood!",
                    AtNight(Place.Forest, House(), Animal(Rooster, 200, 1.5f), Pic("🪶", 470, 330, 120).Moves(560, -280, .4f, 3))),
            ],
            cards,
            [
                .. four.Select((a, i) =>
                {
                    var at = new Vector2(x, foot) + Top(i, size);
                    var height = 442 * SizeOf(i) * size;
                    return new Lacking([Grass(), House(-480, .8f), .. i == 0 ? Array.Empty<Node>() : [Stand(x, size, i, foot)]])
                    {
                        Asks = i == 0 ? ("jun", "Who stood on the grass?") : ("", ""),
                        Answers =
                        [
                            new(cards[i].Name,
                                Spot(cards[i].Name, at + new Vector2(0, height / 2), height, Animal(a.Who, 0, SizeOf(i) * size, -height / 2)),
                                (voices[i], a.Reply)),
                        ],
                        Others = i switch { 0 => ["cat", "robber"], 1 => ["cockerel", "robber"], 2 => ["donkey", "cockerel"], _ => ["robber", "dog"] },
                    };
                }),
                new Lacking(Grass(), House(-480, .8f), Stand(x, size, 4, foot), Pic("🍴", -420, 20, 110))
                {
                    Answers =
                    [
                        new("robber",
                            Spot("window", new(-488, 78), 200, Friend(Robber, 0, Pose.Shoulders, .4f, -90).Feels(Feeling.Scared)),
                            ("zarir", "Mummy!")),
                    ],
                    Others = ["dog", "cockerel"],
                },
            ]).Nearer(1.25f, new(30, -130)).Aside(760, 260, 290, 1.55f).In(Mood.Night).Voiced();
    }

    public Node V4()
    {
        const float foot = -430;
        static Node Near(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.5f, 0, 60, with);
        // Each of them stands where the story met him, between two others.
        static QuestionPage Who(string line, string right, Place place, Mood hour, string reply, Node plays, params IEnumerable<(string Name, Node Stands)> three) =>
            new QuestionPage(line, right, View(new(place, hour), 1.3f, 0, 60, three.Select((one, i) => Spot(one.Name, -560 + i * 560, -130, 520, 620, one.Stands))), reply).Then(plays);
        return SteppedTale.Then(new Intro_C8_L20_V4(), ChangingPlace.OnPages(new C8_L20_V4_quiz(), Place.Hills, "mei",
            Who("It's three in the afternoon. Who's shouting \"Good morning\"?", "cockerel", Place.Farm, Mood.Day, "Good morning! Is it evening? Good morning!",
                Near(Place.Hills, Mood.Night, Pic("🌕", 600, 330, 280).Floating(), Animal(Rooster, 230, 1.8f, -430), Pic("🎺", -110, -150, 560).Floating().Wobbles(6, .1f).Wobbles(6, .8f), Pic("⏰", -640, -220, 300).Turns(90, .5f, .3f)),
                ("sheep", Friend("🐑", -560, Pose.Sleep, 1.3f, foot)), ("cockerel", AsOne(Clock(3, 0, 200, 230, 230), Animal(Rooster, -30, 1.25f, foot))), ("pig", Friend("🐖", 560, Pose.Sit, 1.2f, foot))),
            Who("Who carried flour for twenty years, and sneezed white?", "donkey", Place.Farm, Mood.Evening, "Hee-haw! In C, I think.",
                Near(Place.Farm, Mood.Evening, Animal(Donkey, 130, 1.9f, -440).Turns(-6, .2f, .4f).Turns(0, 1, .4f), Flat("stand", -430, -340, 26, 280, "#4A4E66", 8), Pill("foot", -430, -470, 240, 46, "#4A4E66"), Pic("🎤", -330, -130, 380).Floating(), Pic("💨", -330, 300, 300).Floating().Comes(.3f)),
                ("donkey", Animal(Donkey, -560, 1.35f, foot)), ("cow", Friend("🐄", 20, Pose.Stand, 1.05f, foot)), ("duck", Pic("🦆", 580, -220, 380))),
            Who("They lived in this tree. But then came the music!", "owls", Place.Forest, Mood.Night, "Whoo … who can sleep here?",
                Near(Place.Forest, Mood.Night, Friend("owl", -330, Pose.Ears, 1.4f, -470, wears: "nightcap").Feels(Feeling.Tired), Friend("owl", 300, Pose.Carry, 1.3f, -450, "🧳"), Pic("🎶", 640, 300, 260).Floating().Comes(.3f)),
                ("frog", Friend("🐾🐸", -560, Pose.Sit, 1.2f, foot)), ("owls", AsOne(Pic("🌳", 0, 0, 860), Pic("🦉", -130, 120, 250).Floating(), Pic("🦉", 130, 150, 250).Floating())), ("hedgehog", Friend("🦔", 590, Pose.Stand, 1.2f, foot))),
            Who("Who sat on a wall in the rain, with a long face?", "cat", Place.Street, Mood.Rain, "Meow! That's the sad verse.",
                Near(Place.Street, Mood.Rain, Animal(Cat, 200, 1.8f, -430), Pic("🎻", -190, -190, 560).Floating().Turned(180), Pic("💧", 40, 160, 130).Floating().Moves(40, -300, .3f, 1)),
                ("pigeon", Friend("🐦", -560, Pose.Stand, 1.2f, foot)), ("frog", Friend("🐾🐸", 0, Pose.Cheer, 1.2f, foot)),
                ("cat", AsOne(Flat("wall", 570, -330, 560, 220, "#BDB2C2", 20), Flat("top", 570, -215, 600, 44, "#998EA5", 16), Animal(Cat, 570, 1.05f, -195)))),
            Who("He sat at the bridge with a bone, and he was out of breath.", "dog", Place.River, Mood.Day, "Woof, woof, and a one, two, three!",
                Near(Place.River, Mood.Day, Animal(Dog, 0, 1.7f, -260).Floating().Meant(), Pic("🥁", -60, -230, 520).Bobs(-60, -190, .1f).Bobs(-60, -190, .7f), Pic("🦴", -420, 130, 280).Floating().Turns(40, .1f, .2f).Turns(0, .5f, .2f).Turns(40, .8f, .2f)),
                ("dog", AsOne(Animal(Dog, -500, 1.1f, foot), Pic("🦴", -640, -380, 180))), ("duck", Pic("🦆", 20, -120, 400).Floating()), ("fish", Pic("🐟", 570, -185, 290).Floating()))),
            ("grandpa", "I carried flour for twenty years. I sneezed white.",
                Page(Place.Farm,
                    Animal(Donkey, 60, 1.6f),
                    Pic("flour", 190, 0, 250).Floating(),
                    // His face is white, too.
                    AsOne(new[] { (-110, -150, 330), (-390, -170, 460), (-690, -60, 420) }.Select(at => Pic("☁️", at.Item1, at.Item2, at.Item3).Floating())).Comes(.8f),
                    Pill("flour on his face", -95, -40, 300, 330, "#FFFFFFA0").Comes(.8f),
                    Pic("flour", 640, -240, 280))),
            ("grandpa", "At a bridge I met a dog. He was out of breath.",
                Page(Place.River, Animal(Donkey, -420, 1.4f, right: true), Animal(Dog, 360, 1.2f), Pic("🦴", 60, -300, 150))),
            ("grandpa", "On a wall sat a cat with a long face.",
                Page(new Backdrop(Place.Street, Mood.Rain),
                    Flat("wall", 360, -200, 860, 330, "#BDB2C2", 24),
                    Flat("top", 360, -36, 900, 50, "#998EA5", 20),
                    Animal(Cat, 360, 1.1f, -15),
                    Animal(Donkey, -470, 1.3f, right: true))),
            ("grandpa", "Somebody shouted from a gate. It was three in the afternoon!",
                Page(Place.Farm,
                    Pic("gate", 330, -130, 460),
                    Animal(Rooster, 330, 1, 20),
                    Pic("🕒", -120, 250, 240),
                    Animal(Donkey, -560, 1.2f, right: true))),
            ("grandpa", "There were four of us, and nobody could play.",
                Page(Place.Hills,
                    // A drum for a hat, a trumpet the wrong way round.
                    Animal(Rooster, -660, 1),
                    Pic("🎻", -760, -230, 290).Floating().Turned(180),
                    Animal(Cat, -210, 1.05f),
                    Pic("🥁", -290, 60, 230).Floating().Turned(170),
                    Animal(Dog, 220, 1.1f),
                    Pic("🎺", 60, -190, 270).Floating().Turned(180),
                    Animal(Donkey, 680, 1.35f),
                    Pic("🎸", 610, -230, 330).Floating().Turned(200))),
            ("grandpa", "So we practised in the forest. The owls moved house.",
                Page(Place.Forest,
                    Stand(-400, .98f),
                    Friend("owl", 160, Pose.Carry, 1, holds: "🧳").Walks(420, .3f),
                    Friend("owl", 520, Pose.Carry, .8f, holds: "🧳").Walks(780, .3f)))).Voiced();
    }

    // What the sentence says happens as soon as it has its word.
    public Node V5()
    {
        // What is seen before the word comes, and what it makes of that.
        (Place Place, Node[] Waits, Node[] Then, string Line, string Reply)[] asked =
        [
            (Place.Forest, [Pic("🌳", 0, 60, 860), Pic("🦉", -620, -200, 330), Pic("🦉", 620, -200, 330)],
                [Pic("🌳", 0, 60, 860), Pic("🦉", -150, 160, 280).Comes(0), Pic("🦉", 150, 200, 280).Comes(.3f)],
                "The owls [lived] in a quiet tree, and then the music came.", "They lived there for a hundred years."),
            (Place.Farm, [Animal(Donkey, 0, 1.5f)], [Animal(Donkey, -360, 1.4f).Turns(-52, .1f, .4f).Moves(-420, -230, .1f, .4f), Animal(Dog, 0, 1.1f), Animal(Cat, 310, 1.05f)],
                "The donkey [stood] on two legs to make room.", "He stood like a dancer."),
            (Place.Forest, [Pic(Hut, -300, 0, 860), Friend(Robber, 520, Pose.Hold, 1.3f, holds: "🎂")],
                [
                    // One looks out of the chimney.
                    Friend(Robber, -34, Pose.Eat, .55f, 130, "🍰").Floating().Meant(),
                    Pic(Hut, -220, 20, 1000).Floating(),
                    Friend(Robberess, -700, Pose.Eat, 1, holds: "🍰"), Friend(Robber, 210, Pose.Eat, 1, holds: "🍰"), Friend(Robberess, 540, Pose.Eat, .95f, holds: "🍰"),
                ],
                "Long ago four robbers [lived] in this hut.", "They lived on cake."),
            (Place.Forest, [Stand(-250, 1, 3), Animal(Rooster, 380, 1.1f)], [Stand(-150, 1).Turns(5, .2f, .5f).Turns(-5, .8f, .6f).Turns(0, 1.5f, .4f)],
                "The cockerel [stood] on top, because he was the lightest.", "He stood on tiptoe, too."),
            (Place.Garden, [Pic("🍎", -150, -20, 720), Pic("🪱", 580, -220, 360)],
                [Pic("🪱", 20, 290, 330).Comes(.2f), Pic("🍎", -150, -20, 720), Pic("📫", 480, -180, 430)],
                "A worm [lived] in the apple. It was a good address.", "It lived on the ground floor."),
            (Place.Bathroom, [Friend("jun", 300, Pose.Stand, 1.4f)],
                [.. new[] { "dad", "jun", "bear", "mei", "panda" }.Zip(SideBySide(5, 275), (who, x) => Friend(who, x - 180, Pose.Stand, .95f).Feels(Feeling.Bored))],
                "We [stood] in a queue for the bathroom.", "We stood there until Thursday."),
            (Place.Forest, [Friend("owl", -250, Pose.Ears, 1.3f), Pic("🎶", 460, 130, 460)],
                [Friend("owl", -250, Pose.Shout, 1.3f, wears: "nightcap"), Pic("🎶", 460, 130, 460).Grows(.2f, .3f, .8f)],
                "\"Turn it down!\" [shouted] the owl.", "She shouted it in her nightcap."),
            (Place.Hills, [Friend(Robber, 0, Pose.Shoulders, 1.2f).Feels(Feeling.Scared)],
                [
                    Friend(Robber, 200, Pose.Run, 1.2f).Walks(-480, .1f).Feels(Feeling.Scared),
                    .. Enumerable.Range(0, 3).Select(i => Pic("👞", 900 + i * 260, -270, 210).Moves(i * 260, -270, .6f, 2)),
                ],
                "The robbers [ran] so fast that their shoes came later.", "They ran, and the shoes ran after them."),
            (Place.Theatre, [Friend("🐸", 0, Pose.Clap, 1.5f)], [Friend("🐸", -250, Pose.Shout, 1.5f), Pic("🎤", 380, 60, 420).Comes(.1f)],
                "\"One more song!\" [shouted] the toad in the first row.", "He shouted it every night."),
            (Place.Party, [Animal(Cat, -600, 1.2f, right: true), Cake(400)],
                [Cake(400), Animal(Cat, -600, 1.2f, right: true).Moves(-60, Ground, .1f, .8f), Friend("jun", -900, Pose.Run, 1.2f).Walks(-560, .3f)],
                "The cake was free. We [ran] to the table.", "We ran, and the cat was first."),
        ];
        var part = new C8_L20_V5();
        var quiz = SentenceBoards.OnPages(part, Place.Forest, ["lived", "stood", "shouted", "ran"], [.. asked.Select(a => (Page(a.Place, Until(AsOne(a.Waits), a.Then)), (Node?)null, a.Line, a.Reply))]);
        // Two words share each frame, one after the other.
        foreach (var (first, second) in part.dragItemList.Take(2).Zip(part.dragItemList.Skip(2))) second.Parent!.Position = first.Parent!.Position;
        return quiz;
    }

    public Node V6() => Song("mei,grandpa",
        ("We lived on a farm, and we worked all day.",
            Page(Place.Farm, Pic("sack", 330, 60, 240), Animal(Donkey, 300, 1.4f), Animal(Dog, -240, .95f), Animal(Rooster, -620, .8f, right: true))),
        ("Hee-haw! Meow! We ran away!",
            AtNight(Place.Hills,
                Animal(Donkey, 60, 1.2f).Moves(-560, Ground, .2f, 3),
                Animal(Dog, 420, .9f).Moves(-160, Ground, .2f, 3),
                Animal(Cat, 700, .8f).Moves(190, Ground, .2f, 3),
                Animal(Rooster, 940, .7f).Moves(480, Ground, .2f, 3))),
        ("We stood in a tower to see the light.",
            AtNight(Place.Forest, Pic(Hut, -600, -60, 560), Stand(120, 1.08f, y: -420).Turns(4, .3f, .6f).Turns(-4, 1.1f, .8f).Turns(3, 2, .8f).Turns(0, 2.9f, .5f))),
        ("We shouted a song in the middle of the night.",
            AtNight(Place.Street, Pic("🌜", 560, 330, 260), Stand(-320, .95f), Friend("dad", 520, Pose.Ears, .85f, wears: "nightcap").Feels(Feeling.Worried))),
        ("The robbers ran, and we said, \"Hooray!\"",
            AtNight(Place.Hills,
                Friend(Robber, 300, Pose.Run, 1.1f).Walks(-380, .2f).Feels(Feeling.Scared),
                Pic("👞", 560, -290, 130).Moves(-20, -290, .4f, 1.9f),
                Pic("👞", 760, -290, 130).Moves(180, -290, .4f, 1.9f),
                Animal(Rooster, 720, .9f))),
        ("A house and a cake! We're here to stay!",
            Robbers(
                Animal(Cat, -420, .95f, right: true),
                Animal(Dog, -60, 1, right: true),
                Pic("🎂", 240, -220, 280),
                Animal(Donkey, 640, 1.35f)))).Voiced();

    // The sentence tells what the animals do when its word is found.
    public Node V8()
    {
        static Node Thief(string who, float x, Pose pose) => Friend(who, x, pose, 1.1f, -430).Feels(Feeling.Scared);
        return SentenceBoards.Closing(new C8_L20_V8(), Place.Theatre,
            Page(Place.Theatre, [new Confetti(), Stand(-260, 1.08f, y: -430), Friend(Robber, 420, Pose.Clap, 1.1f), Friend("owl", 760, Pose.Ears, .95f)]),
            ["stood", "lived", "shouted", "played", "ran", "ate"],
            (View(new(Place.Room), 1.3f, 0, 60, Animal(Dog, -260, 1.4f, -430), Until(Animal(Cat, 300, 1.05f, -430), Animal(Cat, -240, 1.05f, -80), Pic("❤️", 160, 250, 220).Floating().Comes(.4f))),
                "There was no chair, so the cat [stood] on the dog.", "The cat stood on the dog, and he purred."),
            (AtNight(Place.Hills, Until(AsOne(Thief(Robber, 260, Pose.Shoulders), Thief(Robberess, -60, Pose.Shoulders)),
                    Thief(Robber, 260, Pose.Run).Moves(-160, -430, 0, 3), Thief(Robberess, -60, Pose.Run).Moves(-520, -430, 0, 3)), Pic("👞", 640, -320, 190)),
                "\"A monster!\" The robbers [ran] over the hill.", "They ran past their own shadows."),
            (Page(Place.Theatre, Pic("scenery/small piano", -430, -190, 620), Until(Animal(Donkey, 180, 1.5f),
                    // All his weight is on the keys.
                    AsOne(Animal(Donkey, -60, 1.5f, -270).Turned(-26)).Bobs(0, 40, .2f).Bobs(0, 40, .9f), Pic("🎵", -620, 260, 300).Floating().Comes(.3f))),
                "With four big hooves he [played] one small note.", "It was a very good note."),
            (AtNight(Place.Forest, Until(Pic(Hut, 0, -20, 780), Pic(Lived, 0, -20, 780), Pic("🎶", 520, 250, 240).Floating().Comes(.3f))),
                "It was their home now. They [lived] there for ever.", "They lived there, happy and loud."),
            (Page(Place.Farm, Until(AsOne(Animal(Rooster, -260, 1.2f, right: true), Pic("⏰", 420, -150, 420)),
                    Animal(Rooster, -260, 1.2f, right: true).Turns(14, .1f, .2f).Turns(0, .6f, .2f), Pic("📢", 20, 120, 230).Floating(), Pic("⏰", 420, -150, 420).Turns(90, .2f, .4f))),
                "He [shouted] so loudly that the clock stopped.", "He shouted, and the clock said sorry."),
            (Page(Place.Party, Animal(Dog, -300, 1.2f, right: true), Table(360, Ground, 620, 240, "#E5705A"), Until(AsOne(Pic("🍽️", 360, -60, 330), Pic("🎂", 360, 40, 250)), Pic("crumbs", 360, -60, 230))),
                "The cake was warm. The dog [ate] the plate, too.", "He ate it, and Mum wasn't happy."),
            (AtNight(Place.Forest, Until(Friend("owl", 0, Pose.Ears, 1.25f, -430), Friend("owl", 0, Pose.Shout, 1.25f, -430, wears: "nightcap"), Friend("rabbit", 480, Pose.Ears, 1, -430)), Pic("🎶", -520, 160, 260).Floating()),
                "At midnight the owl [shouted] \"Quiet!\"", "The owl shouted it four times."),
            (View(new(Place.Theatre), 1.2f, 0, 40, Animal(Cat, -200, 1.35f, -400), Pic("🎻", -470, -150, 420).Floating(), Until(Friend("mouse", 330, Pose.Stand, 1, -430), Friend("mouse", 330, Pose.Stand, 1, -430).Feels(Feeling.Cries), Pic("🎵", 130, 260, 260).Floating().Comes(.1f))),
                "The cat [played] the violin, and even the mouse cried.", "It was the sad verse again."),
            (Page(Place.Theatre, [.. SideBySide(3, 330).Select(x => Friend(x < 0 ? "mei" : x > 0 ? "panda" : "jun", x - 330, Pose.SitOnTheGround, .95f, -430)), Until(Thief(Robber, 420, Pose.Shrug), Friend(Robber, 420, Pose.Clap, 1.2f, -430).Feels(Feeling.Happy))]),
                "There was no chair for the robber, so he [stood] and clapped.", "He stood there until the last song."),
            (View(new(Place.Garden, Mood.Rain), 1.2f, 0, 40, Until(AsOne(Pic("old-boot", 120, -110, 700), Thief(Robber, -560, Pose.Shoulders)), Friend(Robber, -20, Pose.Wave, .85f, -120).Meant(), Pic("old-boot", 120, -110, 700), Pic("📫", -460, -200, 330))),
                "The robbers had no hut now. They [lived] in an old boot.", "It was the left one. The right one was wet."));
    }
}
