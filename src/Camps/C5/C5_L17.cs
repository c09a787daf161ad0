using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>After the party nothing is in its place: the lion has a trunk, and the duck has two humps.</summary>
public sealed class C5_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Trunk, fin and feather", "🐘");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Party,
        Place.Beach,
        Place.Desert,
        Place.Hills,
        Place.Beach,
        Place.Farm,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "mei", "pip", "owl", "rabbit", "pip"];

    public override Word[] Words =>
    [
        new("fin", "🦈 with fin", "The shark's fin sticks out of the water.", "A grey triangle is coming through the water! What is it?"),
        new("feather", "🪶", "Soft feathers keep a bird warm.", "It's light, and it falls from a bird. What is it?"),
        new("beak", "🦆 with beak", "A bird has no teeth. It has a beak.", "What does a bird eat with?"),
        new("hump", "🐫 with hump", "The camel has two humps, like two hills.", "It looks like a hill on a camel. What is it?"),
        new("claw", "🦀 with claws", "The crab waves with its big claw.", "Snip, snap! What does the crab use?"),
    ];

    public override Phrase[] Phrases => ["The camel has two humps.", "What has a trunk?"];

    public override Phrase[] Tale => ["After the fancy-dress party nothing is in its place.", "The lion has a trunk, and the elephant has wings."];

    /// <summary>An animal that hops, perhaps with something that isn't its own.</summary>
    static Node Animal(string animal,
        float x, float y, float size, Sprite? looks = null,
        params IEnumerable<Node> with) => Group(animal, x, y, size, size, [new Picture(looks ?? animal), new Hop(), .. with]);

    /// <summary>A trunk that hangs from somebody's nose.</summary>
    static Node Trunk(float x, float y, float height) => Group("trunk",
        x, y, height, height,
        new Form("M 50 12 C 50 44 46 62 54 76 C 62 92 82 90 84 74", "#BFC1E6") { Bottom = "#9089C8", Edge = 22, Open = true, Touchable = false });

    static Node Wings(float size) => Group("wings", size * .2f, size * .36f, size * .5f, size * .5f, Pic("🪽", 0, 0, size * .5f), new Animator
    {
        Motions = [new() { Name = "flap", Length = .5f, Loop = true, Tracks = [Track.Of("🪽", Moves.Turn, (0, 0), (.25f, 38), (.5f, 0))] }],
    });

    static Node Humps(float x, float y, float size) => Pic("hump of 🐫", x, y, size);

    static Node Lion(float x, Pose pose, params IEnumerable<Node> with)
    {
        var lion = Friend("🦁", x, pose, 1.1f);
        foreach (var thing in with) lion.Add(thing);
        return lion;
    }

    public Node V1() => Story(
        ([("pip", "What a party! But look, Fox. Nothing is in its place!"), ("fox", "Who are they?")],
            Page(Place.Party,
                Friend("fox", -420, Pose.Think),
                Friend("pip", -700, Pose.Point),
                Animal("🐘", 1200, -130, 430, AnimalParts.Without("🐘"), Wings(430)).Moves(170, -130, .3f, 1.6f),
                Animal("🦆", 1500, -200, 300, null, Humps(75, 15, 150)).Moves(650, -200, .3f, 2))),
        ([("🦁", "My nose is very long today. What is it?"), ("pip", "Lion, you have a trunk!")],
            Page(Place.Party,
                Friend("pip", -560, Pose.Think).Does(Pose.Point, 3),
                Lion(300, Pose.Think, Trunk(8, 20, 250).Turns(14, .5f, .5f).Turns(-14, 1.2f, .7f).Turns(0, 2, .5f)))),
        ([("🐘", "And I have wings! Look, I can fly!"), ("fox", "Careful, Elephant!")],
            Page(Place.Party,
                Friend("fox", -620, Pose.Point).Does(Pose.Eyes, 3),
                Animal("🐘", 250, -110, 470, AnimalParts.Without("🐘"), Wings(470))
                    .Moves(250, 170, .8f, 1.6f).Moves(250, -110, 3.4f, .35f).Sounds("fx:bounce", 3.7f),
                Big("💫", 250, 250, 200).Comes(3.9f))),
        ([("🐫", "Where are my two humps?"), ("🦆", "I have them! Today I'm a camel.")],
            Page(Place.Party,
                Animal("🐫", -430, -100, 490, AnimalParts.Without("🐫")).Turns(4, .4f, .5f).Turns(0, 1, .5f),
                Animal("🦆", 1200, -160, 380, null, Humps(95, 20, 190)).Moves(380, -160, 1.6f, 1.4f))),
        ([("pip", "Stop! Give everything back, everybody, please!"), ("🐘", "Ah! My trunk is in its place again. Thank you, Lion.")],
            Page(Place.Party,
                Friend("pip", -760, Pose.Point),
                Lion(-290, Pose.Stand),
                Trunk(-282, 52, 250).Moves(150, -60, 1.4f, 1.2f).Leaves(2.6f),
                Animal("🐘", 350, -110, 470, AnimalParts.Without("🐘")).Leaves(2.6f),
                Animal("🐘", 350, -110, 470).Appears(2.6f))),
        ([("🐫", "And my humps, Duck? Duck!"), ("🦆", "Shh! They are very good pillows.")],
            Page(
                new Backdrop(Place.Party, Mood.Night),
                Animal("🐫", -480, -100, 490, AnimalParts.Without("🐫")),
                Humps(330, -235, 460),
                Animal("🦆", 330, -60, 300).Turns(-12, .4f, 1))))
        .Speaks("🦁", with: "dad").Speaks("🐘", with: "bear").Speaks("🐫", with: "grandpa").Speaks("🦆", with: "mouse");

    public Node V2() => TellAndAsk(Words, Telling.Hat);

    public Node V3() => LookCloser(Place.Beach,
        [
            Figure("fin of 🦈", 130, -60, 150),
            Pill("wave", 130, -103, 200, 20, "#CBEBFF"),
            Figure("🦆", -150, -75, 190),
            Figure("🐫", -560, -110, 480),
            Figure("🦀", 370, -270, 230),
            Figure("🪶", 40, -300, 170),
        ],
        ("pip", "Look at the camel! What does it have on its back?", -520, -20, 2),
        ("mei", "It has two humps.", -500, 0, 2.6f),
        ("pip", "And there is a fin in the water!", 130, -60, 3),
        ("mei", "A fin? Oh no! It's a shark!", 130, -60, 1.6f),
        ("pip", "The duck has a yellow beak.", -160, -40, 3.2f),
        ("mei", "Ouch! And the crab has two claws.", 370, -250, 2.6f),
        ("pip", "Here is a feather. Who has lost it?", 40, -290, 2.6f));

    public Node V4() => Dialogue(
        ("🦆 at -560 size .62", "What do you have on your back, Camel?", "🐫 at 120 size 1.5"),
        ("🐫", "Two humps. And what is that on your face?", "🦆 at 760 left"),
        ("🦆 up 60", "That is my beak. I say quack with it!"),
        ("🐫 turns 10", "Can I say quack, too? Quaaack!", "🦆 down 60, 🐥 at -680 -275 size .35, 🐤 at -540 -290 size .35, 🐣 at -400 -275 size .35"),
        ("🦆 at 560 260", "Very good! Now I want to sit on your humps.", "🐫 turns 0, 🐥 at -560 -290, 🐤 at -420 -275, 🐣 at -280 -290"),
        ("🐫 goes", "Sit between them, Duck. Let's go!", "🦆 goes, 🐥 goes, 🐤 goes, 🐣 goes, caravan at 0 10 size 2.8"))
        .From(6, new(Place.Desert, Mood.Evening))
        .Speaks("🐫", with: "grandpa").Speaks("🦆", with: "mouse");

    public Node V5()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, string Reply, string Voice)[] animals =
        [
            ("elephant", "🐘", -690, -130, 430, "That is my trunk. I drink with it!", "bear"),
            ("shark", "🦈", 660, 190, 330, "That is my fin!", "zarir"),
            ("camel", "🐫", -230, -140, 390, "I have two humps on my back.", "grandpa"),
            ("duck", "🦆", 160, -215, 250, "Quack! I have a yellow beak.", "mouse"),
            ("peacock", "🦚", 440, -175, 330, "Do you like my feathers?", "mum"),
            ("crab", "🦀", 780, -235, 240, "Careful! I have two claws.", "robot"),
        ];
        var part = new CardQuizPart();
        var scene = part.Around([Group("tank", 660, 190, 480, 380,
            new Shape { Color = "#A6E3FF", Bottom = "#3FA2E6", Radius = 50, Border = 14, BorderColor = "#F2FBFF", Shadow = 10, Touchable = false })],
            [.. animals.Select(a => (a.Name, a.Picture, a.X, a.Y, a.Size))],
            [
                Ask("What has a trunk?", "elephant"),
                Ask("What has two humps?", "camel"),
                Ask("What has a fin?", "shark"),
                Ask("What has two claws?", "crab"),
                Ask("What has very long feathers?", "peacock"),
                Ask("What has a yellow beak?", "duck"),
            ]);
        foreach (var (card, animal) in part.cards.Zip(animals)) (card._rightdescription, card._rightaudio) = (animal.Reply, Spoken(animal.Reply, animal.Voice));
        // Each of them shows what it has.
        var found = part.cardTransList;
        found[0].Acts(
            Pic("🐘", -690, -130, 430).Turns(-8, .1f, .3f).Turns(0, 1.6f, .3f),
            Pic("💦", -850, 40, 150).Comes(.4f).Moves(-780, 250, .4f, .7f).Moves(-640, 60, 1.1f, .6f).Sounds("fx:splash", .5f));
        found[1].Acts(
            Pic("🦈", 660, 190, 330).Moves(600, 130, .1f, .5f).Moves(710, 215, .7f, .6f).Moves(660, 190, 1.4f, .4f));
        found[2].Acts(
            Pic("🐫", -230, -140, 390),
            Pic("🐥", -270, 300, 110).Moves(-250, 60, .1f, .4f).Moves(-200, 170, .7f, .3f).Moves(-125, 60, 1, .3f).Sounds("fx:bounce", .5f));
        found[3].Acts(
            Pic("🦆", 160, -215, 250).Bobs(0, 70, .1f).Bobs(0, 70, .6f).Bobs(0, 40, 1.1f));
        found[4].Acts(
            Pic("🦚", 440, -175, 330).Grows(1.3f, .1f, .5f),
            Pic("🪶", 300, 60, 110).Comes(.6f).Moves(250, -280, .6f, 1.8f).Turns(70, .6f, 1.8f));
        found[5].Acts(
            Pic("🦀", 780, -235, 240)
                .Moves(700, -235, .1f, .3f).Turns(14, .1f, .3f)
                .Moves(830, -235, .5f, .4f).Turns(-14, .5f, .4f)
                .Moves(780, -235, 1, .3f).Turns(0, 1, .3f));
        return On(Place.Hills, scene);
    }

    public Node V6()
    {
        var said = Words.Retold(
            "A fin! Everybody out of the water!",
            "The feather falls very, very slowly.",
            "Clap, clap! The beak is hungry.",
            "Mouse slides down the hump. Whee!",
            "Don't shake hands with a claw!");
        Node[] come =
        [
            Group("fin", 640, -100, 260, 200,
                Pic("fin of 🦈", 0, 0, 170).Moves(-130, 0, .5f, 4),
                Pic("🏊", 190, -10, 130).Moves(10, -10, .5f, 4)),
            Group("feather", -330, -180, 200, 300, Pic("🪶", 0, 230, 160).Moves(60, 90, .6f, 1.5f).Moves(-30, -70, 2.1f, 1.8f)),
            Group("beak", -100, -245, 260, 230, Pic("🦆", 30, 0, 220), Pic("🍞", -110, -60, 100)),
            Group("hump", 230, -155, 360, 360,
                Pic("🐫", 0, 0, 360),
                Pic("🐭", 83, 115, 100).Moves(150, 30, .8f, .4f).Moves(185, -130, 1.2f, .5f)),
            Group("claw", 660, -205, 380, 300,
                Pic("🦀", -90, -50, 200),
                Friend("rabbit", 110, Pose.ShakeHands, .66f, -145).Feels(Feeling.Surprised)),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // Each of them is good for something.
    public Node V7()
    {
        static float X(int i) => -760 + i * 380;
        Node Helps(int i, Node waits, params Node[] has) => Wanted.For(Words[i].Text, X(i), 60, 360, 560, waits, has);
        static Node Pond() => Oval(X(0), -130, 350, 150, "#7CCBF7", "#2C86D0");
        static Node Held(float x) => AsOne(Cord("#8A5A3C", 7, new(x, -170), new(x, 110)), Pic("🪨", x, -170, 120));
        return Wanted.Words(Place.Farm, [HighGround.Grass(-70)],
            [
                Helps(0, AsOne(Pond(), Pic("🏊", X(0), -90, 170)),
                    Pond(),
                    Pic("fin of 🦈", X(0) + 120, -80, 110).Moves(X(0) + 40, -80, .1f, 1.2f),
                    Pic("🏊", X(0), -90, 170).Moves(X(0) - 90, 60, .1f, .5f)),
                Helps(1, Friend("dad", X(1), Pose.SitOnTheGround, .78f, -200).Feels(Feeling.Asleep),
                    Friend("dad", X(1), Pose.Sneeze, .78f, -200),
                    Pic("🪶", X(1) + 20, 110, 130).Moves(X(1) + 130, 300, .3f, .6f)),
                Helps(2, Pic("🥚", X(2), -80, 230), Pic("🐣", X(2), -60, 270).Bobs(0, 60, .1f).Bobs(0, 40, .7f)),
                Helps(3, Friend("mouse", X(3), Pose.Stand, .8f, -200).Feels(Feeling.Tired),
                    Pic("🐭", X(3) + 48, 50, 120).Bobs(0, 40, .2f).Bobs(0, 40, .8f),
                    Pic("🐫", X(3), -50, 340)),
                Helps(4, AsOne(Held(X(4)), Pic("🎈", X(4), 180, 220)),
                    Pic("🪨", X(4), -170, 120),
                    Pic("🎈", X(4), 180, 220).Moves(X(4) - 40, 900, .3f, 2),
                    Pic("🦀", X(4) - 20, -60, 220).Wobbles(10, .1f)),
            ],
            ("beak", "Knock, knock! The chick wants to come out.", "Crack! A beak opens every egg."),
            ("claw", "The balloon wants to fly. Cut the string!", "Snip! Goodbye, balloon."),
            ("feather", "Dad is asleep. Let's tickle him!", "A … a … achoo! Good morning, Dad."),
            ("hump", "Mouse is tired. Where can she sit?", "Between two humps! Hold on, Mouse."),
            ("fin", "Who is coming through the water?", "A fin! Swim faster!"));
    }

    public Node V8()
    {
        (string Name, string Animal, string Line)[] animals =
        [
            ("elephant", "🐘", "Give the elephant its trunk."),
            ("shark", "🦈", "The shark needs its fin."),
            ("duck", "🦆", "The duck is hungry. Where is its beak?"),
            ("camel", "🐫", "Give the camel its two humps."),
            ("crab", "🦀", "The crab can't pinch. Where are its claws?"),
            ("monkey", "🐒", "Give the monkey its long tail."),
            ("bird", "🦚", "The bird is cold! Where are its feathers?"),
            ("bee", "🐝", "The bee can't fly. It needs its wings."),
            ("rabbit", "🐇", "The rabbit can't hear you. Where are its ears?"),
            ("goat", "🐐", "Give the goat its horns."),
        ];
        Sprite Part(int i) => $"{AnimalParts.PartOf(animals[i].Animal)} of {animals[i].Animal}";
        // It stands there without its part, and jumps for joy when it has that again.
        Node Guest(int i)
        {
            var without = Pic(AnimalParts.Without(animals[i].Animal), 0, 0, 290);
            var guest = LookFirst.Goal(animals[i].Name, -610 + i % 5 * 305, 110, 300, 330,
                without,
                Group("whole", 0, 0, 290, 290, new Picture(animals[i].Animal), new Springy(), new Instead { of = without }));
            guest.Add(Box(0, -160, 270, 56, 20, i % 2 == 0 ? "#FFC93C" : "#FF8FA8"), 0);
            return guest;
        }
        var part = new C5_L17_V8 { needRepeatQuizQuestion = true }.Then("Can you help them? Give everything back.");
        return WithCounter(LookFirst.ThenDrag(5, part, Place.Party,
            [
                ("pip", "Oh dear! What is all this?", Page(Place.Party,
                [
                    Friend("pip", -730, Pose.Think),
                    .. InRows(10, 5, 260, 300, 200, 60).Select((at, i) => Pic(Part(i), at.X, at.Y, 250).Turns(i % 2 == 0 ? 12 : -12, i * .1f, .8f)),
                ])),
                ("pip", "The elephant has no trunk, and the camel has no humps!", Page(Place.Party,
                    Friend("pip", -730, Pose.Point),
                    Animal("🐘", -170, -60, 560, AnimalParts.Without("🐘")),
                    Animal("🐫", 480, -60, 560, AnimalParts.Without("🐫")))),
            ],
            [.. new[] { 2, 0, 4, 1, 3, 7, 5, 9, 6, 8 }.Select(i => (animals[i].Name, Part(i)))], [],
            [.. animals.Select((_, i) => Guest(i))],
            [.. new[] { 0, 3, 1, 4, 2, 5, 8, 7, 6, 9 }.Select(i => Ask(animals[i].Line,
                $"{animals[i].Name},{animals[i].Name}",
                "Not there! Look again."))]),
            part, Page(Place.Party,
            [
                .. InRows(10, 5, 310, 330, 0, -20).Select((at, i) => Dances(Pic(animals[i].Animal, at.X, at.Y, 280), i % 2)),
            ])).Ends("pip", "Now everybody can dance!");

        static Node Dances(Node animal, int beat)
        {
            for (var i = 0; i < 8; i++) animal = animal.Bobs(0, 45, beat * .4f + i * .8f);
            return animal;
        }
    }
}
