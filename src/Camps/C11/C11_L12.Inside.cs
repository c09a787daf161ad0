/*
 * Builds four scenes of a lesson about what is inside a body: a quiz with scenes to look at first,
 * a shelf of talking organs that take their place in a skeleton, a told picture story and a longer
 * quiz at night. The public methods stand apart from one another and hand back a finished Node;
 * what they share are the small helpers that ring, beat or give a talking face to a picture. In
 * the quizzes and on the shelf, an answer name ties a question to the spot that must be touched,
 * so the two strings have to change together. Content and layout sit side by side in the calls,
 * with positions written as plain numbers.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The skeleton comes along wherever somebody asks what is in us.
public sealed partial class C11_L12
{
    // What works in somebody is seen on the right place.
    static Node Seen(Sprite inside, float x, float y, float size = 230) => AsOne(Oval(x, y, size, size, "#FFFFFFE8").Edged(10, "#FFC93C"), Pic(inside, x, y, size * .78f).Floating());

    /// <summary>
    /// Three beats, written as pairs of swelling to 1.2 and going back to 1. With the second number
    /// as the start and the third as the length, the first beat swells from .3 to .5 and shrinks
    /// from .6 to .8, and the next begins at 1. The last step goes back to 1, so the thing is left
    /// at its own size; drop it and the thing would stay swollen.
    /// </summary>
    static Node Beats(Node thing) => thing.Grows(1.2f, .3f, .2f).Grows(1, .6f, .2f).Grows(1.2f, 1, .2f).Grows(1, 1.3f, .2f).Grows(1.2f, 1.7f, .2f).Grows(1, 2, .2f);

    /// <summary>
    /// Looks up the talking picture by putting Talking and a space before the sprite's own name. A
    /// caller may pass an emoji string or a Sprite such as Skin, because the parameter type turns
    /// both into something with a Name.
    /// </summary>
    static Node Talks(Sprite thing, float x, float y, float size) => Pic($"{Talking} {thing.Name}", x, y, size);

    /// <summary>
    /// Four pages ask about lungs, heart, skin and muscle, and four scenes under LooksFirst tell
    /// about the same four, in another order. A page that asks about a new part therefore wants a
    /// scene there too, or the child is asked something nobody has told.
    /// </summary>
    public Node V2()
    {
        // These figures are made ahead of the pages because a page may need the same node twice:
        // once in its View and once as the "of" of an Instead, which swaps it for the figure that
        // follows. That is so for sings and weak. A second call to Bones or Friend with equal
        // arguments would make another node, not the one on the stage.
        Node sings = Bones(-600, "stands", 620, Feet), sleeps = Friend("jun", 590, Pose.SleepInBed, 1.05f, Feet), wet = Bones(-600, "shoulders", 620, Feet), weak = Friend("bear", -280, Pose.Beg, 1.15f, Feet);
        // A page holds the question, the answer name, the view and the sentence that explains the
        // answer. The name must be that of the Spot in the same view, as "lungs" is here; Other
        // carries the wrong choice. In a Spot the first picture is the one to touch, and the rest
        // is what a right touch brings. The raindrops on the skin page start x beside 330 and move
        // to 330 + x * 2, so they spread to twice the width as they fly off, and i * .2f sends
        // them one after another: 0, .2, .4, .6.
        return AskOnPages(new LookThenTap(), Place.Park, Doctor,
            new("Hold your breath! What wants to work again?", "lungs", View(Place.Theatre, 1.2f, Mood.Day, sings,
                Spot("lungs", 60, -40, 520, 640, Talks("🫁", 60, -40, 600), new Instead { of = sings }, Talks("🫁", 60, -40, 640).Grows(1.15f, .1f, .6f).Grows(1, .9f, .5f), Bones(-600, "cheers", 640, Feet), Pic("🎵", -300, 300, 200).Floating().Comes(.3f)),
                Other("boot", "old-boot", 660, -210, 400)), "Without air you can't sing! And the skeleton sings very badly."),
            new("It's as big as your hand when you close it. It never sleeps.", "heart", View(Place.Bedroom, 1.5f, Mood.Night, sleeps,
                Other("teddy", "🧸", -760, -230, 330), Spot("heart", 0, -20, 480, 560, Talks("🫀", 0, -20, 520), Beats(Talks("🫀", 0, -20, 540)), Bones(-420, "dances", 560, Feet).Bobs(0, 60, .2f).Comes(.1f))), "It moves your blood, day and night."),
            new("It fits you perfectly, and you never take it off.", "skin", View(Place.Park, 1.4f, Mood.Rain, wet,
                Other("raincoat", "raincoat", -190, -150, 460),
                Spot("skin", 330, -60, 520, 600, Talks(Skin, 330, -60, 580), Friend("zarir", 330, Pose.Dance, 1.35f, Feet),
                    AsOne(SideBySide(4, 130).Select((x, i) => Pic("💧", 330 + x, 440, 90).Floating().Moves(330 + x * 2, -300, i * .2f, .8f))))), "It keeps the rain out. The skeleton would like one, too!"),
            new("Bear lifts a piano. What does he need?", "muscle", View(Place.Street, 1.3f, Mood.Day, weak, Bones(-680, "stands", 560, Feet),
                Spot("muscle", 300, -60, 480, 560, Talks("💪🏻", 300, -60, 540), new Instead { of = weak }, Friend("bear", 200, Pose.Cheer, 1.1f, Feet).Feels(Feeling.Effort), Pic("🎹", 200, 340, 360).Floating()),
                Other("cake", "🍰", 780, -230, 320)), "Every muscle needs a good breakfast."))
        .LooksFirst(
            ([(Doctor, "What does the heart do? It moves the blood round your body.")],
                View(Place.Park, 1.3f, Mood.Day, Friend(Doctor, -620, Pose.Listen, 1.1f, Feet), Friend("jun", 0, Pose.Run, 1.45f, Feet), Beats(Seen("🫀", 0, 0, 260).At(0, -130)), Bones(620, "jumps", 620, Feet).Bobs(0, 60, .3f))),
            ([(Doctor, "What do the lungs do? They fetch air. In … and out.")],
                View(Place.Hills, 1.5f, Mood.Day, Friend(Doctor, 680, Pose.Shoulders, 1.1f, Feet), Friend("fox", -60, Pose.Shout, 1.5f, Feet),
                    Seen("🫁", -60, -130, 300).Grows(1.15f, .3f, 1).Grows(1, 1.6f, 1), Pic("🍃", -400, 200, 170).Floating().Moves(-900, 330, 1.6f, 1.2f))),
            ([(Doctor, "A muscle pulls, and the arm goes up.")],
                View(Place.Playground, 1.4f, Mood.Day, Friend(Doctor, -660, Pose.PointUp, 1.05f, Feet), Friend("bear", 0, Pose.PointUp, 1.4f, Feet),
                    Friend("mouse", 260, Pose.Cheer, .5f, 270).Floating(), Seen("💪🏻", -265, 110, 210), Bones(640, "waves", 560, Feet))),
            ([(Doctor, "Your skin keeps the rain out, and you in!")],
                View(Place.Park, 1.6f, Mood.Rain, Friend(Doctor, -620, Pose.Shelter, 1.1f, Feet), Friend("zarir", 60, Pose.Cheer, 1.45f, Feet).Feels(Feeling.Laughs),
                    AsOne(SideBySide(5, 130).Select((x, i) => Pic("💧", 60 + x, 500, 90).Floating().Moves(60 + x * 2, -300, .2f + i * .2f, .9f))),
                    Bones(660, "shoulders", 560, Feet))));
    }

    // Each shows what it does while it tells about itself, and then it takes its place in the skeleton.
    public Node V4()
    {
        (string Name, Sprite Picture, string Tells, string Who, string Answers, Vector2 Waits, Vector2 Home, float Size)[] things =
        [
            ("brain", "🧠", "I'm your brain, the captain. I never see the sea.", "fox", "Is mine at home?", new(-500, 285), new(0, 375), 190),
            ("lungs", "🫁", "We lungs catch air and give it to the blood.", "panda", "I'll hold my breath … no, I won't!", new(-800, 285), new(0, 40), 250),
            ("heart", "🫀", "Your heart here! I beat a hundred thousand times a day.", "rabbit", "Don't you need a holiday?", new(500, 285), new(50, 20), 130),
            ("muscle", "💪🏻", "A muscle can only pull. For pushing I have a friend.", "bear", "I've got six hundred of you!", new(800, 285), new(-190, 20), 160),
            ("blood", "🩸", "Blood is a postman. I bring food to your toes.", "mouse", "Mine are very small.", new(-500, -45), new(-80, -270), 140),
            ("skin", Skin, "Nothing is as big as your skin. I can feel a fly!", "zarir", "Hee-hee, don't tickle!", new(500, -45), new(235, -170), 170),
            ("tongue", Tongue, "Your tongue tastes, talks and pushes the food round.", "pip", "Blah, blah, blah!", new(-800, -45), new(0, 200), 120),
            ("bone", "🦴", "A bone is hard, but alive. I can grow back together.", "mei", "Like Jun's arm last year.", new(800, -45), new(85, -290), 150),
            ("tooth", "🦷", "A tooth is harder than a bone. Only sugar worries me.", "owl", "Then brush it!", new(660, -300), new(70, 235), 80),
        ];
        // One act for each row of things, in the same order: brain first, tooth last. The friend
        // in an act is the Who of its row, so the fox stands by the brain and the owl by the
        // tooth. Nothing here names the row, so a row that is added, removed or moved needs the
        // same change at the same place in this list.
        Node[] acts =
        [
            View(Place.ShipDeck, 1.4f, Mood.Day, Talks("🧠", -330, -60, 700), Pic("pilot's cap", -330, 190, 360).Floating(), Friend("fox", 480, Pose.Head, 1.4f, Feet)),
            View(Place.Hills, 1.5f, Mood.Day, Talks("🫁", -400, -70, 660).Grows(1.12f, .2f, .7f).Grows(.95f, 1, .8f), Pic("🎈", -30, 90, 260).Floating().Grows(2, 1, 1.2f), Friend("panda", 560, Pose.Mouth, 1.35f, Feet)),
            View(Place.Theatre, 1.2f, Mood.Evening, Pic("🥁", -330, -210, 520), Talks("🫀", -330, 190, 480).Bobs(0, 90, .1f, .4f).Bobs(0, 90, .7f, .4f).Bobs(0, 90, 1.3f, .4f), Friend("rabbit", 480, Pose.Listen, 1.35f, Feet)),
            View(Place.Street, 1.3f, Mood.Evening, Talks("💪🏻", -560, -110, 600), Cord("#B98A55", 22, new(-330, -110), new(170, -190)), Pic("🎹", 330, -200, 420).Moves(200, -200, .2f, 1), Friend("bear", 700, Pose.Clap, 1.15f, Feet)),
            View(Place.Street, 1.7f, Mood.Rain, Talks("🩸", -330, -70, 680), Pic("📦", 30, -250, 300), Friend("mouse", 480, Pose.Toes, 1.8f, Feet)),
            View(Place.Garden, 1.6f, Mood.Day, Talks(Skin, -430, -70, 680), Friend("zarir", 400, Pose.Laugh, 1.5f, Feet), Pic("🪰", 760, 330, 150).Floating().Moves(560, -90, .2f, 1.2f)),
            View(Place.Restaurant, 1.4f, Mood.Day, Talks(Tongue, -360, -70, 680).Wobbles(5, .2f).Wobbles(5, 1), Pic("🍦", 30, -40, 420).Floating().Moves(-130, -60, .2f, .6f), Friend("pip", 520, Pose.Explain, 1.6f, Feet)),
            View(Place.Hospital, 1.3f, Mood.Day, Talks("🦴", -330, -60, 700), Pic("🩹", -330, -130, 200).Floating(), Friend("mei", 460, Pose.PointUp, 1.4f, Feet)),
            View(Place.Bathroom, 1.6f, Mood.Evening, Talks("🦷", -330, -80, 660), Pic("🍭", -760, -190, 380), Friend("owl", 460, Pose.BrushTeeth, 1.5f, Feet)),
        ];
        // Problems are made straight from things, one for each row and in the order of the rows.
        // The part has to exist before the panel below is built, since the spots there take its
        // buttonCallBack.
        var part = new C11_L12_V4
        {
            introSectionCount = 1,
            problems = [.. things.Select(t =>
            {
                // The friend's words are the question and the row's name is the answer: the fox
                // says "Is mine at home?" and "brain" is right. The two fields set next are called
                // wrong, but they hold no scolding: they carry what the organ tells about itself,
                // as text and as sound in its own voice. Both come from t.Tells, so that what is
                // read and what is heard agree.
                var question = t.Who.Asks(t.Answers, t.Name);
                (question._wrongDescription, question._wrongAudio) = (t.Tells, Spoken(t.Tells, t.Picture.Name));
                return question;
            })],
        };
        // The owl says "nine", and that is the number of rows in things. The sentence doesn't
        // count them, so it must be changed by hand along with the table.
        Tell(part, ("owl", "Nine parts of you want to talk. Touch them!"));
        // Spots are named after t.Name, the same string the problems have as their answer, and
        // their touches go to the part. Waits is where an organ stands at first, Home where its
        // smaller picture belongs on the skeleton. The shelves lie 150 below those who wait on
        // them: 285 goes with 135, and -45 with -195. A spot is 270 high, so its lower edge is at
        // 285 - 135 = 150, close to the top of the shelf at 135 + 17 = 152. The tooth has no shelf
        // and waits lower down, at -300.
        part.testPanel = Later(Group("talkers", 0, 0, World.Width, World.Height,
        [
            Landscape(new(Place.Laboratory) { Without = Furnishing.All }, 1.5f, 0, 50),
            // They wait on clear shelves.
            Plank(-650, 135, 640, 34), Plank(650, 135, 640, 34), Plank(-650, -195, 640, 34), Plank(650, -195, 640, 34),
            Bones(0, "stands", 940, -440),
            .. things.Select(t => Spot(t.Name, t.Waits.X, t.Waits.Y, 270, 270,
                Talks(t.Picture, t.Waits.X, t.Waits.Y, 290),
                Pic(t.Picture, t.Home.X, t.Home.Y, t.Size).Floating()).Calls(part.buttonCallBack)),
        ]));
        // The marks are looked up at once, by name, in the panel, so testPanel must be filled
        // before this line. What is taken from a spot is its "right" child, the part that shows
        // the organ at home. Marks follow the order of things and the acts are added in their own
        // order, which is why the two lists must run alike.
        var stage = AsOne([new ActsWhileTold { Marks = [.. things.Select(t => part.testPanel[t.Name]["right"])] }, .. acts.Select(Later)]);
        // The next one may be touched while somebody still answers.
        stage.Touchable = false;
        // The stage goes into the panel and not beside it in the Scene, so it belongs to the same
        // group as the talkers. Being added last, it comes after them in that group.
        part.testPanel.Add(stage);
        // The owl's view opens the scene, and the panel follows. It is the very panel the part
        // holds, so the questions and the touches work on what is seen.
        return On(Place.Laboratory, Scene(part,
            View(Place.Laboratory, 1.3f, Mood.Day,
                Friend("owl", -520, Pose.Cheer, 1.4f, Feet), Bones(60, "shoulders", 760, Feet),
                Talks("🧠", 480, 270, 330).Bobs(0, 40, .2f), Talks("🫀", 770, 60, 300).Bobs(0, 40, .5f), Talks("🦷", 520, -210, 290).Bobs(0, 40, .7f)),
            part.testPanel));
    }

    /// <summary>
    /// After the opening view come six lines in turn, fox and then rabbit. The order carries the
    /// story: the rabbit brings the milk, the fox drinks it and later holds it, and the fifth line
    /// asks the riddle that the sixth answers. The speaker's key and the friends in the view are
    /// written separately, so another speaker needs a change in both.
    /// </summary>
    public Node V5() => TalkInPictures(
        View(Place.Restaurant, 1.5f, Mood.Evening, Friend("fox", -560, Pose.Laugh, 1.3f, Feet), Bones(60, "dances", 760, Feet).Bobs(0, 60, .2f), Friend("rabbit", 620, Pose.Laugh, 1.15f, Feet)),
        ("fox spicy", "Haaah! Fff! Haaah!",
            View(Place.Restaurant, 1.6f, Mood.Day, Friend("fox", -330, Pose.Mouth, 1.5f, Feet).Feels(Feeling.Spicy), Pic("soup", 330, -150, 640), Pic("🌶️", 660, 130, 330).Floating())),
        ("rabbit worried", "You burned your tongue? Drink some cold milk.",
            View(Place.Restaurant, 1.3f, Mood.Day, Friend("rabbit", 330, Pose.Hold, 1.3f, Feet, "🥛"), Friend("fox", -400, Pose.Mouth, 1.4f, Feet).Feels(Feeling.Sad))),
        ("fox", "Ah! Without my tongue I can't tell jokes.",
            View(Place.Restaurant, 1.9f, Mood.Day, Friend("fox", -60, Pose.Drink, 1.55f, Feet, "🥛"), Seen(Tongue, 560, 130, 430))),
        ("rabbit shy", "Then … could you wait a little with the milk?",
            View(Place.Restaurant, 1.4f, Mood.Evening, Friend("rabbit", -60, Pose.Beg, 1.35f, Feet).Feels(Feeling.Shy), Friend("fox", 560, Pose.Hold, 1.2f, Feet, "🥛"))),
        ("fox laughs", "Too late! What does a skeleton never have?",
            View(Place.Restaurant, 1.2f, Mood.Evening, Friend("fox", -540, Pose.Explain, 1.35f, Feet), Bones(80, "shoulders", 780, Feet), Friend("rabbit", 650, Pose.Ears, 1.1f, Feet))),
        ("rabbit tired", "I know it. A tummy ache!",
            View(Place.Restaurant, 1.7f, Mood.Evening, Bones(-330, "cheers", 860, Feet).Wobbles(5, .3f), Friend("rabbit", 420, Pose.Head, 1.3f, Feet).Feels(Feeling.Tired))));

    // He plays every one of them at night, when nobody is afraid any more.
    public Node V9()
    {
        // The default place and size let a new figure step in just where the old one stood, so a
        // swap looks like one skeleton that starts to move. Several things on the pages are set by
        // eye to this place: the heart and lungs at -545, the scarf at -555 and the last stop of
        // the blood. They don't follow if -560 is changed.
        static Node Plays(string does, float x = -560, float size = 660) => Bones(x, does, size, Feet);
        // As in V2, a node that gets swapped has to be the same one in the View and in Instead.
        // The bed and Jun are made one node, so a single Instead takes both away. The sock lies
        // turned by 80 and is swapped for an upright one, set higher and larger.
        Node runs = Plays("jumps"), breathes = Plays("stands"), hides = AsOne(Pic("🛏️", -500, -40, 760), Friend("jun", -600, Pose.Crawl, .9f, Feet).FacingRight()),
            doctor = Plays("stands"), ill = Plays("stands"), thinks = Plays("stands"), lifts = Plays("stands"), cold = Plays("shoulders"),
            sock = Talks("🧦", -540, -250, 430).Turned(80), dreams = Friend("jun", -520, Pose.SleepInBed, 1.1f, Feet);
        // Ten pages, and an answer may come back: skeleton and brain are each right twice, so a
        // name is only good for finding the Spot within its own page. Steps that belong together
        // are timed by their numbers. The blood moves at .1 for .5, at .6 for .4 and at 1 for .4,
        // so each way starts where the last one ends. The brain flies and shrinks over the same .1
        // to .7, from 540 to about 227, and "4!" comes at .7, when it has arrived.
        var quiz = AskOnPages(Place.Snow, "jun",
            new("It says boom, boom. If you run, it says boomboomboom.", "heart", View(Place.Playground, 1.2f, Mood.Night, runs,
                Spot("heart", 60, -40, 460, 520, Talks("🫀", 60, -40, 500), new Instead { of = runs }, Plays("dances").Bobs(0, 80, .1f).Bobs(0, 80, .8f), Beats(Seen("🫀", 0, 0, 190).At(-545, -60))),
                Other("pillow", "pillow", 680, -230, 420)), "Boom, boom! It's dancing in him."),
            new("They get big when you breathe in.", "lungs", View(Place.Hills, 1.4f, Mood.Evening, breathes,
                Other("shoes", "👟", -100, -240, 330),
                Spot("lungs", 420, -40, 520, 560, Talks("🫁", 420, -40, 560), new Instead { of = breathes }, Plays("cheers"),
                    Seen("🫁", -545, -70, 230).Grows(1.3f, .2f, .8f).Grows(1, 1.1f, .6f), Pic("💨", -200, 130, 300).Floating().Comes(.9f))), "In … and out. What a wind!"),
            new("Jun looked for it under the bed, but it was in him.", "skeleton", View(Place.Bedroom, 1.5f, Mood.Night, hides,
                Spot("skeleton", 60, -60, 420, 720, Plays("waves", 60, 720), Plays("dances", 60, 720).Bobs(0, 50, .2f), new Instead { of = hides }, Friend("jun", -500, Pose.Dance, 1.2f, Feet)),
                Other("sandwich", "🥪", 660, -210, 380)), "Good evening, skeleton!"),
            new("You show it to the doctor and say \"aah\".", "tongue", View(Place.Hospital, 1.3f, Mood.Day, Friend(Doctor, -600, Pose.Point, 1.15f, Feet),
                Spot("tongue", 40, -40, 480, 560, Talks(Tongue, 40, -40, 540), Pic(Tongue, 40, 20, 680).Floating().Wobbles(6, .1f), Pic("🍦", 440, 100, 300).Floating().Moves(230, -60, .3f, .4f)),
                Other("ear", "👂🏻", 740, -200, 360)), "Aaah! Is there any ice cream?"),
            new("It's red, and it travels round and round.", "blood", View(Place.Street, 1.2f, Mood.Evening, ill,
                Other("car", "🚗", -60, -220, 380), Spot("blood", 480, -60, 420, 560, Talks("🩸", 480, -60, 520), Talks("🩸", 480, -60, 300).Moves(-330, 230, .1f, .5f).Moves(-760, 60, .6f, .4f).Moves(-545, -200, 1, .4f))), "Post for the toes!"),
            new("Two and two? Wait, it's thinking.", "brain", View(Place.Classroom, 1.4f, Mood.Day, thinks,
                Spot("brain", 60, -30, 480, 520, Talks("🧠", 60, -30, 540), Talks("🧠", 60, -30, 540).Moves(-560, 190, .1f, .6f).Grows(.42f, .1f, .6f),
                    Text("4!", 300, 130, 60, 500, 400, Color.White, weight: 800).Comes(.7f)),
                Other("ball", "⚽", 720, -220, 340)), "Four! The skeleton has got it."),
            new("Bear bends his arm. What gets hard?", "muscle", View(Place.Circus, 1.2f, Mood.Day, Friend("bear", -520, Pose.Cheer, 1.25f, Feet),
                Other("pillow", "pillow", -60, -230, 360),
                Spot("muscle", 480, -60, 460, 540, Talks("💪🏻", 480, -60, 520), Seen("💪🏻", -240, -110, 230), Plays("cheers", 480, 640), Talks("💪🏻", 280, 140, 190),
                    Talks("💪🏻", 690, 140, 190).Mirrored())), "His muscle! And now the skeleton has two."),
            new("Snow can't get in, because it's all around you.", "skin", View(Place.Snow, 1.5f, Mood.Night, cold,
                Spot("skin", 60, -40, 500, 560, Talks(Skin, 60, -40, 560), new Instead { of = cold }, Talks(Skin, 60, -40, 560).Trembles(.1f), Plays("shoulders"),
                    Pic("🧣", -555, -50, 230).Floating().Comes(.3f)),
                Other("snowball", "☃️", 700, -180, 400)), "Your skin is cold. He hasn't got any!"),
            new("Without it you'd be a sock on the floor.", "skeleton", View(Place.LivingRoom, 1.3f, Mood.Evening, sock,
                Other("shoe", "👞", -60, -240, 330), Spot("skeleton", 460, -60, 440, 720, Plays("stands", 460, 720), Plays("waves", 460, 720), new Instead { of = sock }, Talks("🧦", -540, -160, 600).Bobs(0, 60, .2f))), "Stand up, sock! That's better."),
            new("Even when you sleep, it works: it makes your dreams.", "brain", View(Place.Bedroom, 1.7f, Mood.Night, dreams,
                Spot("brain", 130, -20, 480, 520, Talks("🧠", 130, -20, 540), Pic("💭", 130, 100, 900).Floating(), Plays("dances", 130, 420).At(130, 170).Bobs(0, 40, .2f)), Other("lamp", "🔦", 740, -210, 340)), "Jun is dreaming of a dancing friend."));
        // The dancing view belongs to no question and is handed over beside the quiz. Ends is
        // called on what WithCounter gives back, so the panda's words close the whole, counter
        // included, and not the bare quiz.
        return WithCounter(quiz, View(Place.Snow, 1.2f, Mood.Night,
                Bones(-640, "dances", 620, Feet).Bobs(0, 60, .2f).Bobs(0, 60, 1), Friend("jun", -220, Pose.Dance, 1.15f, Feet), Talks("🧦", 260, -190, 560).Bobs(0, 70, .2f).Bobs(0, 70, 1), Bones(770, "cheers", 620, Feet).Bobs(0, 60, .6f)))
            .Ends("panda", "No bones at all! How do I do it?");
    }
}
