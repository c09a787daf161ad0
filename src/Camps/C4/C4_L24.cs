namespace Kestova.Camps;

/// <summary>Pip does not say a word all morning. Is she sad? Is she ill? No, there is a very big sweet in her mouth.</summary>
public sealed class C4_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the matter?", "😟");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Street,
        Place.Garden,
        Place.Paper,
        Place.Hills,
        Place.SchoolYard,
        Place.Playground,
        Place.Party,
    ];

    public override string[] Hosts => ["fox", "mei", "panda", "mei", "mei", "mei", "pip", "pip"];

    public override Word[] Words =>
    [
        new("surprised", "surprised owl", "There is a frog in my hat! I'm surprised.", "Oh! There is a frog in my hat! How do I feel?"),
        new("bored", "bored bear", "It's raining again. I'm bored.", "It's raining, and I have nothing to do. How do I feel?"),
        new("thirsty", "thirsty fox", "I want some water. I'm thirsty.", "I want some water, please! How do I feel?"),
        new("excited", "excited pip", "Tomorrow is my birthday! I'm excited.", "Tomorrow is my birthday! How do I feel?"),
        new("shy", "shy mouse", "I don't know these people. I'm shy.", "I hide behind Mum. I don't know these people. How do I feel?"),
        new("worried", "worried rabbit", "Where is my cat? I'm worried.", "It's dark, and my cat isn't at home. How do I feel?"),
    ];

    public override Phrase[] Phrases => ["What's the matter?", ("Are you sad?", "😢"), "No, I'm bored."];

    public override Phrase[] Tale => ["Pip does not say a word all morning.", "Is she sad?", "Is she ill?", "No, there is a very big sweet in her mouth."];

    // Who feels it, in the order of the words.
    static readonly string[] friends = ["owl", "bear", "fox", "pip", "mouse", "rabbit"];

    // She can only shake her head.
    static Node Pip(params (float At, float Angle)[] shakes)
    {
        var pip = Friend("pip", 0);
        foreach (var (at, angle) in shakes) pip.Turns(angle, at, .2f);
        return pip;
    }

    static readonly (float, float)[] no = [(2.6f, 5), (2.8f, -5), (3, 5), (3.2f, -5), (3.4f, 0)];

    public Node V1() => Story(
        ([("fox", "Good morning, Pip! How are you today?"), ("bear", "She isn't saying a word. What's the matter, Pip?")],
            Page(Place.Kitchen,
            [
                Pip(),
                Friend("fox", -1150).Walks(-560).Does(Pose.Wave, 1.6f),
                Friend("bear", 560, Pose.Think),
                Big("❓", 0, 330, 190).Comes(2.6f),
            ])),
        ([("fox", "Are you sad? I can dance for you!"), ("bear", "No, she isn't sad. Please stop, Fox!")],
            Page(Place.LivingRoom, [Pip(no), Friend("fox", -560, Pose.Dance), Friend("bear", 560, Pose.Think), Big("🎵", -330, 300, 150).Comes(.8f)])),
        ([("bear", "Are you thirsty? Here is some juice."), ("fox", "No, she isn't thirsty. But I am! Slurp!")],
            Page(Place.Kitchen,
            [
                Pip(no),
                Friend("bear", 560, Pose.Point).Does(Pose.Think, 4.4f),
                Friend("fox", -560),
                Big("🧃", 290, -60, 170).Moves(-560, -120, 4, .6f).Grows(.7f, 4.6f, 2),
            ])),
        ([("owl", "Are you ill? Open your mouth, please!"), ("fox", "Oh! Where is she going?")],
            Page(Place.Garden,
            [
                Friend("pip", 0).Walks(1200, 2.4f),
                Friend("owl", -420, holds: "🩺"),
                Friend("fox", 480, Pose.Stand).Does(Pose.Point, 2.8f),
            ])),
        ([("fox", "Wait, Pip! Don't worry. I … whoops!"), ("pip", "Ha ha ha! Oh! My sweet!")],
            Page(Place.Garden,
                Friend("pip", 430).Does(Pose.Laugh, 3.4f),
                Big("🍌", -260, -310, 150).Moves(-900, 300, 2.8f, .8f).Turns(500, 2.8f, .8f),
                Friend("fox", -1150, Pose.Run).Moves(-260, Ground, .6f, 2).Does(Pose.Fall, 2.7f).Sounds("fx:bounce", 2.8f),
                Big("🍬", 430, -20, 200).Comes(3.6f).Moves(640, 330, 3.7f, .5f).Moves(760, -280, 4.2f, .5f))),
        ([("pip", "It was a very big sweet. I have one for each of you!"), ("pip", "What's the matter? Why are you so quiet?")],
            Page(Place.Garden, [Friend("pip", -620, Pose.Point).Does(Pose.Think, 4), .. new[] { "fox", "bear", "owl" }.SelectMany((who, i) => new[]
            {
                Friend(who, -130 + i * 420, Pose.Cheer).Does(Pose.Stand, 3.2f).Feels(Feeling.Chews, 3.2f),
                // Into the mouth it goes.
                Big("🍬", -440, -60, 150)
                    .Moves(-130 + i * 420, -130, .5f + i * .5f, .5f).Moves(-130 + i * 420, -10, 2.7f, .4f).Grows(.2f, 2.7f, .4f).Leaves(3.1f),
            })])));

    // All of them look out of a bus.
    public Node V2()
    {
        const string guide = "The bus stops. Now touch the right face!";
        int[] order = [3, 1, 5, 0, 2, 4];
        var part = new C4_L24_V2
        {
            quizStr = guide,
            quizClip = Spoken(guide),
            introSectionCount = Words.Length - 1,
            isButtonGroup = true,
            answerList = [.. order.Select(i => Words[i].Text)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. Words.Select((w, i) => (friends[i], w.Sentence)), .. order.Select(i => (friends[i], Words[i].Question))]);
        static float X(int i) => -625 + i * 250;
        Node[] faces = [.. Words.Select((w, i) => Group(w.Text,
            X(i),
            120, 242, 286, new Shape { Color = "#D6F0FF", Bottom = "#BFE4FA", Radius = 40, Border = 10, BorderColor = Color.White },
            RightMark(242, 286),
            Pic(w.Picture, 0, -10, 240),
            WrongSign(140)).Calls(part.buttonCallBack))];
        faces[0]["right"].Show();
        Node Wheel(float x) => Group("wheel", x, -270, 190, 190, Pill("tyre", 0, 0, 190, 190, Color.Ink), Pill("hub", 0, 0, 90, 90, "#DCE4F0"));
        return On(Place.Street, Scene(part,
            Panel("bus", 0, 30, 1640, 560, Color.Yellow),
            Flat("stripe", 0, -160, 1640, 46, Color.White.Fade(.7f), 0),
            Pill("light", 790, -190, 56, 70, "#FFF6C9"),
            Wheel(-500),
            Wheel(500),
            Group("places", 0, 0, World.Width, World.Height,
            [
                .. faces,
                Later(Group("names", 0, -74, 0, 0, Words.Select((w, i) => Text(w.Text, 50, X(i), 0, 244, weight: 800)))),
            ])));
    }

    public Node V3() => TellAndAsk(Words.Select(w => w with { Picture = $"whole {w.Picture.Name}" }).ToArray().Retold(
        ("Owl is surprised. Her hat says ribbit!", "Oh! Something is moving on her head!"),
        ("Bear is bored. He's counting his toes.", "Nine toes, ten toes … and now? What's the matter?"),
        ("Fox is thirsty. He wants to drink the sea.", "One more glass, please! What's the matter?"),
        ("Pip is excited. The circus is coming!", "She can't stand still. What's the matter?"),
        ("Mouse is shy. She's talking to a flower.", "Her ears are red, and she says nothing."),
        ("Rabbit is worried. Her key is gone.", "It isn't in her bag. It isn't under the mat!")), Telling.Photos);

    static Node Look(Place place, Mood mood, params IEnumerable<IPiece?> with) =>
        Panel("picture", 0, 190, 1240, 530,
            Color.White,
            new Node("view") { With = { new Mask { Radius = 30 }, Group("scene", 0, 0, 1212, 682, [new Backdrop(place, mood), .. with]) } }.Fill(14));

    public Node V4()
    {
        (string Face, string Who, string First, string Second, string Answer, Node Picture)[] talks =
        [
            ("bored", "bear", "What's the matter, Bear?", "Are you sad?", "No, I'm bored.",
                Look(Place.LivingRoom,
                    Mood.Rain,
                    Flat("stool", 130, -180, 230, 110, "#F47F6E", 40),
                    Friend("bear", 130, Pose.Sit, .64f, -235).Feels(Feeling.Bored),
                    Pic("⚽", -170, -200, 110),
                    Pic("🧩", 380, -200, 110))),
            ("thirsty", "fox", "What's the matter, Fox?", "Are you ill?", "No, I'm thirsty!",
                Look(Place.Desert, Mood.Day,
                    Friend("fox", 0, Pose.Think, .8f, -250).Feels(Feeling.Tired),
                    Pic("☀️", 350, 160, 210),
                    Pic("🥛", -270, -190, 110))),
            ("worried", "rabbit", "What's the matter, Rabbit?", "Are you bored?",
                "No, I'm worried. Where is my cat?",
                Look(Place.Bedroom,
                    Mood.Night,
                    Friend("rabbit", -60, Pose.Think, .85f, -250).Feels(Feeling.Worried),
                    Pic("open basket", 210, -170, 230))),
            ("shy", "mouse", "What's the matter, Mouse?", "Are you thirsty?", "No, I'm shy. So many people!",
                Look(Place.Theatre,
                    Mood.Day,
                    Friend("mouse", -330, Pose.Mouth, 1, -250).Feels(Feeling.Shy),
                    Friend("mei", 60, Pose.Wave, .68f, -250),
                    Friend("jun", 260, Pose.Wave, .68f, -250),
                    Friend("panda", 470, Pose.Wave, .64f, -250))),
            ("excited", "pip", "What's the matter, Pip?", "Are you worried?",
                "No, I'm excited! We're flying to the sea!",
                Look(Place.Airport, Mood.Day,
                    Friend("pip", -90, Pose.Cheer, .95f, -250).Feels(Feeling.Happy),
                    Pic("🧳", 160, -175, 170),
                    Pic("✈️", 380, 150, 230))),
            ("surprised", "owl", "What's the matter, Owl?", "Are you shy?",
                "No, I'm surprised! Who is in my present?",
                Look(Place.Party, Mood.Day,
                    Friend("owl", -210, Pose.Cheer, .9f, -250).Feels(Feeling.Surprised),
                    Pic("🐸", 200, 0, 190),
                    Pic("🎁", 200, -130, 260))),
        ];
        var part = new C4_L24_V4 { introCount = 3, answerIdxList = [1, 3, 0, 4, 2, 5] };
        part.answer_objs = [.. talks.Select((t, i) => Panel(t.Face,
            -725 + i * 290, -212, 262, 222, Color.White,
            RightMark(262, 222),
            Pic(Words.First(w => w.Text == t.Face).Picture, 0, 28, 150),
            Text(t.Face, 48, 0, -76, 256, weight: 800),
            WrongSign(130)).Calls(part.btnClick))];
        part.quiz_objs = [.. talks.Select((t, i) => i == 0 ? t.Picture : Later(t.Picture))];
        part.data = [.. talks.Select((t, i) => new C4_L24_V4_Data
        {
            f_str = t.First,
            f_clip = Spoken(t.First),
            s_str = t.Second,
            s_clip = Spoken(t.Second),
            t_str = t.Answer,
            t_clip = Spoken(t.Answer, t.Who),
            a_obj = part.answer_objs[i],
        })];
        return On(Place.Paper, Scene(part, [.. part.quiz_objs, .. part.answer_objs]));
    }

    public Node V5() => Song("mei", "alley",
        ("What's the matter? Are you sad?", Page(Place.Hills,
            Friend("mei", -480, Pose.Kneel),
            Friend("fox", 430, Pose.SitOnTheGround).Feels(Feeling.Cries))),
        ("Jump with me, and you'll be glad!", Page(Place.Hills, Friend("mei", -380, Pose.Jump), Friend("fox", 380, Pose.Jump).Feels(Feeling.Happy))),
        ("Are you thirsty? Have some tea!", Page(Place.Garden,
            Friend("mei", -480, holds: "🍵"),
            Friend("bear", 480, Pose.Drink, holds: "🍵"),
            Table(0, Ground, 460, 210),
            Figure("🫖", 0, 5, 300))),
        ("Are you bored? Then sing with me!", Page(Place.Party,
            new Confetti(),
            Friend("mei", -600, Pose.Sing),
            Friend("fox", -200, Pose.Dance),
            Friend("bear", 230, Pose.Sing),
            Friend("pip", 640, Pose.Dance))));

    // Behind a schoolbag two round ears are to be seen.
    public Node V6() => Dialogue(
        ("mei kneels at -300", "Hello! Are you new at our school?", "🎒 at 360 -190 size 1, mouse shy at 360 -420"),
        ("mouse shy", "Yes, I am.", "mouse up 70, mei happy kneels"),
        ("mei worried kneels", "What's the matter? Are you sad?", "mouse shy"),
        ("mouse shy", "No, I'm shy. Everybody is so big!", "mouse up 60, mei surprised kneels"),
        ("mei happy sitontheground 🥪", "Now I'm small, too. Look, a cheese sandwich!", "mouse surprised"),
        ("mouse happy jumps at 360 -70", "Cheese? Now I'm excited!", "mei happy sitontheground 🥪"),
        ("mei surprised stand shoulders", "Oh! And where is my sandwich?", "mouse yummy eats 🥪"),
        ("mouse happy hugs at -60 -345", "Mmmpf! You are my best friend!", "mei laughs hugback"));

    public Node V7() => NameThem(Words);

    public Node V8()
    {
        const string line = "Now I can talk again! Do you know how we feel?";
        var quiz = StagedIn(Staging.Balloons, () => FindSeveral(new C4_L24_V8 { initStr = line, initClip = Spoken(line) },
            [.. Words.Select(w => (w.Text, w.Picture)), ("sweet", "🍬"), ("banana", "🍌")],
            ("Oh! Who put this frog in my hat?", "surprised"),
            ("One hour, two hours … Is it nearly evening?", "bored"),
            ("It's sweet, and it's in Pip's mouth. She can't talk!", "sweet"),
            ("My tongue is as dry as a sock.", "thirsty"),
            ("Hooray! Tonight we are going to the circus!", "excited"),
            ("My kite is in the tree. Is it broken?", "worried"),
            ("It's yellow. Fox slips on it!", "banana"),
            ("Please don't look at me. I'm behind this flower.", "shy"),
            ("There is an elephant in my bath!", "surprised"),
            ("I can't sleep. Tomorrow we're flying to the sea!", "excited")));
        return Closing(quiz, Grows.Cake)
            .Ends("pip", "Mmmpf!")
            .Farewell(([("fox laughs", "What's the matter, Pip? Are you sad?")], Page(Place.Party,
                Friend("pip", 330, Pose.Shoulders, 1.3f).Feels(Feeling.Chews).OnFace(Pic("🍬", 0, 0, 100), .27f, .5f),
                Friend("fox", -420, Pose.Laugh, 1.1f))));
    }
}
