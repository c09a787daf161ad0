using static Kestova.Camps.Houses;
using static Kestova.Camps.RoadSigns;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Wherever Bear goes on Sunday, a sign says no. The last ones lead him to his own birthday party.</summary>
public sealed partial class C6_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("You must, you mustn't", "🚫");

    public override Place[] Places => [Place.Street, Place.Playground, Place.Classroom, Place.Park, Place.Museum, Place.Theatre, Place.Farm, Place.Park];

    public override string[] Hosts => ["owl", "pip", "panda", "bear", "fox", "jun", "rabbit", "snail"];

    public override Word[] Words =>
    [
        new("must", Must),
        new("mustn't", Mustnt),
        new("sign", "🪧"),
        new("litter", Litter),
        new("cross the road", Cross),
    ];

    public override Phrase[] Phrases => ["You must wait here.", "You mustn't run."];

    public override Phrase[] Tale => ["The park is full of signs.", "Bear mustn't sing, mustn't swim and mustn't sleep, so he reads signs all day."];

    const string Guard = "💂🏻‍♂️", Duck = "🦆", Dog = "🐶", Baby = "👶🏻";

    static readonly Sprite NoIceCream = MustntDo("🍦"), NoDogs = MustntDo("🐕"), NoSwimming = MustntDo("🏊🏻"), Quiet = MustDo(Doing("mei", Pose.Hush)), Helmet = MustDo("bike-helmet");

    // Each sign is told where it stands, and somebody does what it says.
    public Node V1()
    {
        (string Name, Sprite Sign, string Told, Node Page, string Asked, Node Found)[] signs =
        [
            ("stop", Stop, "You must stop here.",
                Page(Place.Street, Post(Stop, -60), Friend("pip", -420, Pose.Stand, 1.2f).Looks(8), Pic("🚗", 1200, -220, 420).Moves(-1250, -220, 1, 3)),
                "A train comes out of the tunnel. Look at the sign!", Friend("pip", 0, Pose.Refuse, .85f, -430)),
            ("no ice cream", NoIceCream, "You mustn't eat ice cream in this shop.",
                Page(Place.Shop, Post(NoIceCream, -60), Friend("fox", 420, Pose.Hold, 1.15f, holds: "🍦").Feels(Feeling.Sad)),
                "Fox wants to bring his cone into the bookshop.", Friend("fox", 0, Pose.Hold, .8f, -430, "🍦").Feels(Feeling.Shy)),
            ("no dogs", NoDogs, "Dogs mustn't come in. Poor Woof!",
                Page(Place.Shop,
                    Post(NoDogs, -60),
                    Friend(Dog, 420, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Sad),
                    Friend("mei", -480, Pose.Carry, 1.1f, holds: "🛍️")),
                "Who waits outside and says \"Woof\"?", Friend(Dog, 0, Pose.SitOnTheGround, .85f, -430)),
            ("quiet", Quiet, "You must be quiet. Someone is asleep.",
                Page(Place.Hospital, Post(Quiet, -60), Friend(Baby, 460, Pose.SleepInBed, 1.3f), Friend("owl", -460, Pose.Mouth, 1.15f)),
                "Shh! There are babies in these beds.", Friend(Baby, 0, Pose.SleepInBed, .9f, -430)),
            ("no swimming", NoSwimming, "You mustn't swim with the crocodile!",
                Page(Place.River,
                    Post(NoSwimming, -60),
                    Friend("bear", -460, Pose.Stand, 1.1f, wears: "🥽").Feels(Feeling.Scared),
                    Friend(Teeth.Crocodile, 470, Pose.Wave, 1.2f)),
                "The water smiles, and it has a lot of teeth.", Friend(Teeth.Crocodile, 0, Pose.Wave, .8f, -430)),
            ("helmet", Helmet, "You must wear a helmet here.",
                Page(Place.Mountains,
                    Post(Helmet, -60),
                    Friend("mei", -430, Pose.Stand, 1.2f, wears: "builders-helmet").Feels(Feeling.Proud),
                    Pic("🪨", 330, 620, 120).Moves(380, -290, .8f, .7f),
                    Pic("🪨", 560, 620, 90).Moves(600, -300, 1.6f, .7f)),
                "Stones fall from the mountain. What's good for your head?", Friend("mei", 0, Pose.Stand, .78f, -430, wears: "builders-helmet")),
        ];
        int[] order = [1, 0, 5, 4, 3, 2];
        var part = new C6_L13_V1 { MaxTutorSize = signs.Length, tutor = [.. signs.Select(s => s.Told)], tutorAudio = Spoken(signs.Select(s => s.Told)) };
        part.cards = [.. signs.Select(s => new Card { _identifier = s.Name })];
        part.cardTransList = [.. signs.Select(s => Group(s.Name, 0, -20, 440, 820, new Shape { Color = Color.Clear },
            Box(0, -150, 30, 560, 12, "#9AA8C4", "#7583A3"),
            Pic(s.Sign, 0, 210, 400).Floating(),
            Later("right", AsOne(new PopUp(), new Sparkling(), s.Found.At(s.Found.Position.X, s.Found.Position.Y + 20))),
            WrongSign(240)))];
        // Each question has its place, and three signs stand there.
        static Node Seen(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.4f, 0, 40, with);
        part.questionTrans = Later(Group("signs", 0, 0, 0, 0,
            WithEachQuestion(
                Seen(Place.Library),
                Seen(Place.Mountains, Oval(-760, -60, 760, 900, "#8B95A8", "#6B7488"), Oval(-760, -110, 560, 720, "#2A2F42"), Box(0, -360, 2400, 24, 4, "#8A5A3C"), AsOne(SideBySide(14, 150).Select(x => Box(x, -385, 60, 90, 8, "#8A5A3C", "#6E4630"))), Box(0, -365, 2400, 18, 6, "#C3CDDC"), Box(0, -415, 2400, 18, 6, "#C3CDDC"),
                    Pic("🚂", -1100, -190, 460).Floating().Moves(-700, -190, .5f, 3)),
                Seen(Place.Mountains, Pic("🪨", -330, 640, 200).Floating().Moves(-230, -330, .8f, .7f), Pic("🪨", 330, 640, 160).Floating().Moves(260, -350, 1.6f, .7f)),
                Seen(Place.River), Seen(Place.Hospital), Seen(Place.Street)),
            Group("three", 0, 0, 0, 0, [new ThreeSigns(), .. part.cardTransList])));
        part.problems = [.. order.Select(i => Ask(signs[i].Asked, signs[i].Name))];
        return On(Place.Street, Scene(part, [.. signs.Select(s => s.Page), part.questionTrans]));
    }

    // Who finds a word reads it there, and sees somebody do it.
    public Node V2()
    {
        const float must = -800, mustnt = -440, sign = -60, litter = 330, road = 740;
        return new nextButtonCardQuizPart().LooksFor(Place.Playground, [Flat("road", 0, -205, 2600, 170, "#8D97AB", 0), Stripes(road), Pic("🗑️", litter + 130, -230, 220)],
            [
                Told("must", must, Post(Must, must, 280, high: 250), Friend("bear", must - 260, Pose.Walk, .58f).FacingRight().Walks(must + 170, .1f)),
                Told("mustn't", mustnt, Post(Mustnt, mustnt, 280, high: 250),
                    Friend("fox", mustnt + 360, Pose.Walk, .58f).Walks(mustnt + 180, .1f).Does(Pose.Head, 1.4f).Feels(Feeling.Surprised, 1.4f)),
                Told("sign", sign, Pic("🪧", sign, -110, 400), Friend("mouse", sign + 220, Pose.Point, .75f).Comes(.1f)),
                Spot("litter", litter, -180, 330, 340, Pic(Litter, litter - 60, -230, 256),
                    Word("litter", litter + 20), Pic(Litter, litter - 60, -230, 256).Moves(litter + 130, 0, .1f, .5f).Moves(litter + 130, -200, .6f, .3f).Grows(.1f, .6f, .3f)),
                Spot("cross the road", road, -60, 340, 540, Friend("grandma", road - 60, Pose.Stand, .62f, -350),
                    Friend("grandma", road - 60, Pose.Walk, .62f, -350).Moves(road - 50, -110, .2f, 2),
                    Friend("pip", road + 70, Pose.Walk, .57f, -350).Moves(road + 60, -110, .2f, 2),
                    Word("cross the road", road - 20)),
            ],
            ("A banana skin on the path! What do we call that?", "litter"),
            ("It stands on one leg and talks without a mouth.", "sign"),
            ("Look left, look right, and look left again. Why?", "cross the road"),
            ("Red ring, red bar! What little word is that?", "mustn't"),
            ("Blue and round! And what little word is this?", "must"))
            .Replies("You must do it. It's easy!", "You mustn't do it, not even on tiptoe.", "Read it, and you know what to do.", "Yes. It must go into the bin.",
                "Now you can go. Hold my hand!");

        static Node Stripes(float x) => AsOne(Enumerable.Range(0, 4).Select(i => Flat("stripe", x, -140 - i * 42, 300, 22, Color.White, 3)));

        static Node Word(string text, float x) => Panel("word", x, 270, 90 + text.Length * 26, 90, Color.Yellow, new Springy(), Text(text, 52, 0, 0, 500, weight: 800));

        static Node Told(string word, float x, Node stands, Node who) => Spot(word, x, -70, 330, 540, stands, stands.Copy(), who, Word(word, x));
    }

    // Everybody lives in one house, and does what is written under the windows.
    public Node V3()
    {
        var house = On(Place.Street, PicturesAndWords.Of(new C6_L13_V3(),
            [
                ("Two feet and a red bar. You mustn't walk here!", Mustnt, "mustn't"),
                ("A blue sign with two feet. Here you must walk.", Must, "must"),
                ("A banana skin, a can and an old boot: litter!", Litter, "litter"),
            ],
            [
                (10, "must", Must, "Blue sign! Do it, please!"),
                (2, "sleep", Doing("panda", Pose.SleepInBed), "Zzz! The moon looks in."),
                (9, "sign", "🪧", "It hangs on a post. Bear reads it slowly."),
                (6, "eat", Doing("bear", Pose.Eat, "🥟"), "Open your mouth! Here comes a dumpling."),
                (0, "run", Doing("rabbit", Pose.Run), "Your legs are fast, and your hair flies."),
                (8, "litter", Litter, "It lies on the grass, and nobody wants it."),
                (7, "cross the road", Cross, "From this side to that side, on white stripes."),
                (5, "wait", "🚏", "The bus isn't here. We look at the clock."),
                (1, "sing", Doing("mei", Pose.Sing), "La, la, la! A bird can do it, too."),
                (11, "mustn't", Mustnt, "Red ring! Don't do it!"),
                (4, "stop", Stop, "The light is red. Your foot stands still."),
                (3, "swim", Doing("jun", Pose.Swim), "Arms, legs, and a lot of water."),
            ],
            ("run", "Not on the stairs! You can fall."),
            ("swim", "A duck does it on the pond."),
            ("litter", "Pick it up!"),
            ("cross the road", "Take my hand, here we go!"),
            ("eat", "We do it at the table, with chopsticks."),
            ("wait", "Be patient. One more minute.")));
        house.Add(Group("wall", 0, 0, 0, 0,
            [
                Flat("bricks", 0, -40, 1960, 960, "#F2A98C", 0),
                .. InRows(45, 9, 230, 190, 0, 60).Select((at, i) => Flat("brick", at.X + i / 9 % 2 * 90 - 45, at.Y, 120, 40, "#E3927A", 8)),
                Flat("roof", 0, 465, 1960, 70, "#C65A50", 0),
                Flat("pavement", 0, -460, 1960, 180, "#DCE3EC", 0),
            ]), 0);
        return house;
    }
}
