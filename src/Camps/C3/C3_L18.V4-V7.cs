/*
 * Builds four garden activities: seeds that become plants, tops that are pulled out, a talk about
 * a carrot, and a counting game. V4 and V5 first tell some lines and then ask about them: both
 * parts get one list of problems, with the told ones in front, and intersectionNo holds the number
 * of told ones. Answers, things and scenes are tied together by index or by name, so the arrays
 * have to be changed together. V6 passes lines and pictures to TalkInPictures. V7 lets
 * TouchAndCount build the game and afterwards moves, enlarges and adds to what it made.
 */
namespace Kestova.Camps;

// Seeds grow, tops are pulled out, and a mouse holds on to her carrot from below.
public sealed partial class C3_L18
{
    /// <summary>
    /// Each pair gives two told pages, the seed and then the plant. In the questions plants have
    /// the even places and seeds the odd ones, and the code below relies on that turn.
    /// </summary>
    public Node V4()
    {
        (Sprite Seed, string SeedLine, Node SeedPage, Sprite Plant, string PlantLine, Node PlantPage)[] pairs =
        [
            ("cabbage seeds", "These seeds are small and brown.", InTheBed("cabbage seeds", Friend("panda", -420, Pose.Plant, 1.3f, -300).AtIt()),
                Giant, "Sun and water, and look! A cabbage!", ItLiftsHim()),
            ("pepper seed", "This seed is flat and yellow.", InTheBed("pepper seed", Friend("panda", -420, Pose.Water, 1.3f, -300).AtIt()),
                Pepper, "Sun and water, and look! A pepper!", AsLargeAsHe()),
            ("flower seed", "This seed is black and white.", InTheBed("flower seed", Friend("panda", -420, Pose.Kneel, 1.4f, -300)),
                "🌻", "Sun and water, and look! A big flower!", AboveTheRoof()),
        ];
        // Three pairs of two lines make six told problems, so the first question is problem 6. The
        // 2 says how many pages each pair node holds.
        var part = new C3_L18_V4 { itemsCountPerPanel = 2, intersectionNo = pairs.Length * 2, _rightClickAudioClip = Spoken("Yes! Well done!") };
        // Seed page and plant page lie in this order inside a pair, the same order in which their
        // lines go into the problems.
        part.introPanel = new Node("told") { With = { pairs.Select(p => new Node("pair") { With = { p.SeedPage, p.PlantPage } }.Fill()) } }.Fill();
        // Plants stand there and seeds lie in the ground by turns, and Panda enjoys whatever is found.
        (string Line, Sprite[] Things, Sprite Answer, Mood Hour, Func<float, Node[]> Does)[] asked =
        [
            ("Where is the cabbage?", [Pepper, Giant, "🌻"], Giant, Mood.Day, x => [Pic(Giant, x, -140, 430).Floating().Bobs(0, 60, .1f), Friend("panda", x, Pose.Cheer, .72f, 0).Floating().Bobs(0, 60, .1f)]),
            ("Which seed is black and white?", ["flower seed", "pepper seed", "cabbage seeds"], "flower seed", Mood.Day, x => [Grows("🌻", x)]),
            ("It's a vegetable, and it begins with P.", ["🌻", Giant, Pepper], Pepper, Mood.Day, x => [Friend("panda", x, Pose.Cheer, .85f, -370), Pic(Pepper, x, 290, 380).Wobbles(8, .1f).Wobbles(8, .8f)]),
            ("Find the flat yellow seed. It wants to be a pepper!", ["cabbage seeds", "flower seed", "pepper seed"], "pepper seed", Mood.Day, x => [Grows(Pepper, x)]),
            ("It's tall and yellow. Bees like it!", [Pepper, "🌻", Giant], "🌻", Mood.Evening,
                x => [Pic("🌻", x, -50, 620).Wobbles(6, .1f).Wobbles(6, .8f), Friend("🐝", x + 30, Pose.Sit, .8f, 170).Feels(Feeling.Yummy).Comes(.1f)]),
            ("Find the small brown seeds. They want to be cabbages!", ["cabbage seeds", "pepper seed", "flower seed"], "cabbage seeds", Mood.Day, x => [Grows(Giant, x)]),
        ];
        // A question's answer is the number of its spot in the flat list: question * 3 plus the
        // place among its things. For the black and white seed, question 1 and place 0 give "3";
        // for the pepper plant, question 2 and place 2 give "8". The answer must be among its
        // Things, because FindIndex gives -1 otherwise and the number would point into the
        // question before.
        part.problems =
        [
            .. pairs.SelectMany(p => new[] { Ask(p.SeedLine), Ask(p.PlantLine) }),
            .. asked.Select((a, question) => Ask(a.Line, $"{question * 3 + Array.FindIndex(a.Things, t => t.Name == a.Answer.Name)}")),
        ];
        // Made before the spots, because a right answer can name the waiting panda in Instead, and
        // that has to be the very node that stands in the scene.
        Node[] pandas = [.. asked.Select((_, question) => question % 2 == 1 ? Friend("panda", -730, Pose.Water, .8f, Grass - 5) : Friend("panda", -720, Pose.Think, 1, -390))];
        // Waits() builds a new picture at each call, as a spot needs one for waiting and, if it is
        // wrong, another for after the touch. Panda is replaced in questions 0 and 2, whose Does
        // brings a panda of its own. If another question gets one, its number belongs in that
        // test, too, or there will be two of him.
        Node[][] spots = [.. asked.Select((a, question) => a.Things.Select((thing, i) =>
        {
            // The three places are -230, 245 and 720. The ovals of the holes below reach the same
            // places by adding 245 to -475, 0 and 475, so both sums have to change together.
            var (x, isSeed) = (-230 + i * 475, question % 2 == 1);
            Node Waits() => isSeed ? Pic(thing, x, Hole, 250) : thing.Name == "🌻" ? Pic(thing, x, -50, 620) : Pic(thing, x, -170, 410);
            // Where he is part of it, he doesn't wait any longer.
            return Spot(thing.Name, x, isSeed ? Hole : -130, 430, isSeed ? 330 : 520, Waits(), thing.Name != a.Answer.Name ? [Waits()] : question is 0 or 2 ? [new Instead { of = pandas[question] }, .. a.Does(x)] : a.Does(x));
        }).ToArray())];
        // Flattening keeps three spots per question in order, which is what makes the numbers in
        // the problems fit.
        part.itemsList = [.. spots.SelectMany(three => three)];
        // Each spot reports its place in the flat list, the same number that the problems hold as
        // text.
        foreach (var (i, spot) in part.itemsList.Index()) spot.Calls(part.ClickItem, i);
        // First skips the six told problems, so the scenes after it follow the questions one to
        // one. The spots come last in each scene and lie over ground and panda. Hour is read for
        // the plant scenes alone; the underground ones don't use it.
        part.quizPanel = Later(Group("asked", 0, 0, World.Width, World.Height,
        [
            new TurnsWithQuestions { First = pairs.Length * 2 },
            .. asked.Select((a, question) => Later(question % 2 == 1
                ? AsOne(
                    Underground(new(Place.Garden), Grass),
                    AsOne(SideBySide(3, 475).Select(x => Oval(x + 245, Hole, 390, 300, "#C99A6B", "#AD7C50"))),
                    pandas[question],
                    AsOne(spots[question]))
                : AsOne(
                    Landscape(new(Place.Garden, a.Hour), 1.3f, -100, 60),
                    pandas[question],
                    AsOne(spots[question])))),
        ]));
        // The wrong sign is stored in the part and put into the scene in one go, and as the last
        // piece it lies over both panels.
        return On(Place.Garden, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(180)));
    }

    /// <summary>
    /// Heights for the seed questions, shared by holes, seeds, spots and growing plants. A plant of
    /// 430 rises to Grass + 195 = 185, so its foot ends at -30, a little below the grass, and it
    /// doesn't hover.
    /// </summary>
    const float Hole = -190, Grass = -10;

    // Out of its hole, until it's as tall as he is.
    static Node Grows(Sprite plant, float x) => Pic(plant, x, Hole, 430).Floating().Moves(x, Grass + 195, .1f, .9f).Sounds("fx:pop", .9f);

    // We look at it from so near that it's as large as a head.
    static Node InTheBed(Sprite seed, Node panda) => View(Place.Garden, 1.5f, 200, 100,
        Flat("earth", 0, -440, 1960, 330, "#7A4A2C", 0).Earthen(),
        panda,
        Oval(300, -230, 560, 200, "#C99A6B", "#AD7C50"),
        Pic(seed, 300, -150, 380).Comes(.2f));

    // He had sat down on it.
    static Node ItLiftsHim() => View(Place.Garden, 1.4f, -200, 20,
        Pic("☀️", 740, 330, 300),
        Pic(Giant, 60, -620, 680).Floating().Moves(60, -110, .3f, 1.6f).Sounds("fx:pop", 1.6f),
        Friend("panda", 60, Pose.SitOnTheGround, .75f, -390).Moves(60, 85, .3f, 1.6f).Feels(Feeling.Surprised),
        Flat("earth", 0, -460, 1960, 300, "#7A4A2C", 0).Earthen());

    /// <summary>
    /// The earth comes after the pepper and hides its lower part, while Panda comes after the earth
    /// and stands before it. The pepper ends at -30, which puts its foot at -370, 60 below the
    /// earth's upper edge at -310.
    /// </summary>
    static Node AsLargeAsHe() => View(Place.Garden, 1.6f, 300,
        Pic("☀️", -760, 300, 260),
        Pic(Pepper, 260, -560, 680).Floating().Moves(260, -30, .3f, 1.6f).Sounds("fx:pop", 1.6f),
        Flat("earth", 0, -460, 1960, 300, "#7A4A2C", 0).Earthen(),
        Friend("panda", -360, Pose.Hug, 1.4f, -400).FacingRight().Feels(Feeling.Happy).Looks(8, -2));

    /// <summary>
    /// The flower grows from .3 to 2.1, and the bee comes at 2, when there is nearly a whole flower
    /// to visit. Its stalk ends in the earth, which is drawn over it.
    /// </summary>
    static Node AboveTheRoof() => View(Place.Garden, 1.3f, 0, -160,
        Pic("☀️", -720, 300, 240),
        Pic("🌻", 330, -700, 1000).Floating().Moves(330, 10, .3f, 1.8f).Sounds("fx:pop", 1.8f),
        Friend("🐝", 690, Pose.Fly, .8f, 90).Comes(2).Looks(-8, 0),
        Flat("earth", 0, -480, 1960, 260, "#7A4A2C", 0).Earthen(),
        Friend("panda", -360, Pose.PointUp, .8f, -390).FacingRight().Feels(Feeling.Surprised).Looks(8, -8));

    // Only tops are seen. Who knows what it is pulls it out.
    public Node V5()
    {
        (string Name, Sprite Picture, string Line, Node Page, string Ask)[] things =
        [
            ("carrot", "🥕", "A carrot is long and orange.", View(Place.Farm, 1.5f, 100,
                Pic("🥕", 0, -130, 1000).Turned(-45).Floating(),
                Friend("rabbit", -60, Pose.Sit, .8f, -30).Floating().Feels(Feeling.Happy).Wobbles(5, .4f).Wobbles(5, 1.3f),
                Friend("🐌", 700, Pose.Stand, .8f, -370).Looks(-8, -6)), "It's long and orange. What is it?"),
            ("cabbage", PictureOf("cabbage"), "A cabbage is round and green.", View(Place.Farm, 1.4f, -200,
                Group("ball", -330, -225, 0, 0, Pic(Giant, 0, 0, 560).Floating()).Turns(-200, .2f, 2.2f).Moves(200, -225, .2f, 2.2f),
                Friend("rabbit", -330, Pose.Run, .75f, -15).Floating().FacingRight().Moves(200, -15, .2f, 2.2f).Feels(Feeling.Surprised)), "It's big, and it's green. What is it?"),
            ("mushroom", PictureOf("mushroom"), "A mushroom has a hat.", View(Place.Farm, 1.7f, 300, 40,
                Pic(PictureOf("mushroom"), 300, -110, 700),
                Friend("rabbit", -430, Pose.Wave, 1.5f, -500, wears: "🎩").FacingRight().Looks(8, -2)), "Who has a round brown hat and one leg?"),
            ("corn", "🌽", "Corn is yellow. Yum!", View(Place.Farm, 1.8f, 0, 0,
                Friend("rabbit", -280, Pose.Eat, 1.8f, -700, "🌽").Feels(Feeling.Yummy),
                Pic("🌽", 380, -120, 560),
                // Who is as yellow isn't seen at once.
                Friend("🐥", 700, Pose.Stand, 1.1f, -380).Feels(Feeling.Happy)), "What is yellow here? Pull it out!"),
            ("peas", PictureOf("peas"), "Peas are round. They live in a green house!", View(Place.Farm, 1.6f, -300,
                Pic(Peas, 240, 0, 900).Floating(),
                Friend("rabbit", -520, Pose.Knock, 1.3f, -430).AtIt().FacingRight().Looks(8, 0)), "Little green balls live in it. What is it?"),
        ];
        // Questions go through the things in this order: mushroom, carrot, peas, cabbage, corn.
        // Whatever is built per question below uses it, and whatever is built per thing keeps the
        // order of the array above.
        int[] order = [2, 0, 4, 1, 3];
        var part = new C3_L18_V5 { intersectionNo = things.Length, clipRight = Spoken("Pull! Here it is!") };
        // Told lines have no answer, while a question carries the name of its thing, the same text
        // that its card gets as _identifier. With five things, problems 0 to 4 are told and 5 to 9
        // are asked.
        part.problems = [.. things.Select(t => Ask(t.Line)), .. order.Select(i => Ask(things[i].Ask, things[i].Name))];
        part.introItemsList = [.. things.Select(t => t.Page)];
        // Leaves the first page in view, to go with the first told line.
        part.introItemsList.ShowOnly(0);
        part.introPanel = new Node("told") { With = { part.introItemsList } }.Fill();
        // One for each question, and empty on purpose: the pulling is already shown by the thing
        // itself, so there is nothing more to draw here.
        part.quizItemsList = [.. order.Select(_ => Group("pulled", 0, 0, 0, 0, Later("right", AsOne())))];
        // Cards and cardTransList both follow the order of things, so one index means the same
        // vegetable in both.
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        // One sees how far each of them reaches into the ground, and who lives below it.
        const float grass = -60, middle = grass + 30;
        part.cardTransList = [.. things.Select(t =>
        {
            // In order: how far the middle lies above the grass, the size, the tilt, and how far
            // it is pulled up. The cabbage's middle is at -60 + 200 = 140, so with a size of 640
            // it reaches down to -180, 120 deep in the ground. The last case serves the peas, and
            // a new thing without its own case would get their numbers.
            var (up, size, turn, pulled) = t.Name switch { "carrot" => (-90, 580, 45, 170), "cabbage" => (200, 640, 0, 70), "corn" => (160, 460, 15, 150), "mushroom" => (130, 400, 0, 170), _ => (70, 250, 0, 190) };
            // Called twice, since the waiting plant and the pulled one are separate nodes. AsOne
            // accepts the null for those without extra roots. It also leaves the whole plant at 0,
            // 0, so that the pull can be given as a plain distance.
            Node Plant() => AsOne(t.Name is "carrot" or "mushroom" ? null : Roots(0, grass + 15), Pic(t.Picture, 0, grass + up, size).Turned(turn).Floating());
            // The plant is up at .45, then shakes to both sides and comes to rest, while the worm
            // appears below at .4. The x of 0 is a start; the three places in the quiz panel
            // decide where it stands.
            return Playing(t.Name, 0, middle, 430, 560, Plant(), Plant().Moves(0, pulled, .1f, .35f).Turns(8, .5f, .2f).Turns(-8, .7f, .3f).Turns(0, 1, .2f), Friend("🪱", 0, Pose.Cheer, .62f, -330).Feels(Feeling.Happy).Comes(.4f));
        })];
        // The texts in now count along with the problems: five fillers for the told lines, then
        // one text per question with the indexes of three things, from left to right. "2,0,4" puts
        // mushroom, carrot and peas at -310, 200 and 690. Each text must contain the thing its
        // question asks for, so a change in order needs a change here. The hours go by question as
        // well: two by day, two in the evening, the last at night.
        part.quizPanel = Later(new Node("asked")
        {
            With =
            {
                AsOne([new TurnsWithQuestions { First = things.Length }, .. order.Select((_, i) => Underground(new(Place.Farm, i < 2 ? Mood.Day : i < 4 ? Mood.Evening : Mood.Night), grass))]),
                part.cardTransList,
                part.quizItemsList,
                Friend(Farmer, -770, Pose.Point, .68f, grass - 10),
                new AFewAtATime { things = part.cardTransList, now = [.. things.Select(_ => "0"), "2,0,4", "1,3,0", "4,3,2", "4,1,2", "0,2,3"], places = [new(-310, middle), new(200, middle), new(690, middle)] },
            },
        }.Fill());
        return On(Place.Farm, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(160)));
    }

    /// <summary>
    /// The path runs downwards from its start, so y is the height where the roots begin, and they
    /// reach 190 below it.
    /// </summary>
    static Node Roots(float x, float y) =>
        Stroke("M 0 0 C -30 60 20 110 -10 190 M 0 20 C 60 60 90 80 120 150 M 0 20 C -60 50 -100 70 -130 130", 20, "#E9D9A8", "#C9B27A").At(x, y);

    /// <summary>
    /// The first argument is the opening picture, and the last line returns to the same place with
    /// other feelings. The rabbit in Mouse's house is turned by 180, which turns her eyes, too:
    /// Looks(-8, 0) sends them right, to Mouse. In the angry picture each Bobs goes down by 25, so
    /// that Mouse is seen tugging.
    /// </summary>
    public Node V6() => TalkInPictures(OnTheCarrot(Feeling.Laughs),
        ("rabbit worried", "Help! I can't pull it out!", View(Place.Garden, 1.5f, 200,
            Carrot(80, -300, -150),
            Pulling("rabbit", -270, -420, 1.3f))),
        ("bear proud", "I can help you. I'm strong!", View(Place.Garden, 1.8f, -200, 20,
            Friend("bear", 100, Pose.Cheer, 1.8f, -760).Feels(Feeling.Proud),
            Friend("rabbit", -680, Pose.Clap, 1, -430).Looks(8, -6))),
        ("rabbit effort", "One, two, three, pull!", View(Place.Garden, 1.4f, 300,
            Carrot(140, -310, -120, pulledBy: 130),
            Pulling("bear", -560, -410, 1.15f),
            Pulling("rabbit", -170, -410, 1.15f))),
        ("bear surprised", "It won't move! Why?", View(Place.Garden, Mood.Day, 1.6f,
            Friend("bear", -330, Pose.SitOnTheGround, 1.35f, -430).Feels(Feeling.Surprised).Looks(8, -2),
            Friend("rabbit", -330, Pose.SitOnTheGround, .75f, 155).Floating().Feels(Feeling.Surprised).Looks(8, 6),
            Carrot(430, -310, -150))),
        ("mouse angry", "Hey! It's my carrot. I'm pulling it down!", Below(
            Friend("mouse", 60, Pose.Cheer, .8f, -390).Feels(Feeling.Angry).Bobs(0, -25, .4f).Bobs(0, -25, 1.2f).Bobs(0, -25, 2),
            Friend("rabbit", -400, Pose.Head, .44f, 250).Feels(Feeling.Surprised).Looks(8, 8),
            Friend("bear", 500, Pose.Think, .46f, 250).Looks(-8, 8))),
        // Her head hangs into Mouse's house.
        ("rabbit shy", "Oh, Mouse! Can we eat it together?", Below(
            Friend("rabbit", -430, Pose.Stand, 1.1f, 430).Turned(180).Floating().Feels(Feeling.Shy).Looks(-8, 0),
            Friend("mouse", 480, Pose.Think, 1, -390).Looks(-8, -4))),
        ("mouse happy", "Yes! It's a big carrot.", OnTheCarrot(Feeling.Chews)));

    // Her room has a lamp, and the carrot comes through its ceiling.
    static Node Below(params IEnumerable<IPiece?> with) => Underground(new(Place.Garden), 240,
    [
        Oval(40, -210, 1500, 620, "#5C3826", "#4A2C1E"),
        Pic("soft light", 330, -90, 800),
        Pic("🥕", 60, 250, 660).Turned(45),
        Near("wooden bed", -380, -310, 400),
        Pic("🕯️", 660, -300, 150),
        .. with,
    ]);

    /// <summary>
    /// The mouse sits on the carrot and has nothing in her hands, so she doesn't chew with the
    /// others: Chews becomes Happy for her, and Laughs stays.
    /// </summary>
    static Node OnTheCarrot(Feeling feels) => View(Place.Garden, Mood.Evening, 1.5f, -200, 60,
        Friend("bear", -560, Pose.Eat, 1.25f, -400, "🥕").FacingRight().Feels(feels),
        Friend("rabbit", 580, Pose.Eat, 1.25f, -400, "🥕").Feels(feels),
        Pic("🥕", 20, -200, 640).Turned(45),
        Friend("mouse", 20, Pose.Sit, .95f, -110).Floating().Feels(feels == Feeling.Laughs ? feels : Feeling.Happy));

    // Under each mushroom somebody has hidden, each pepper is a lamp, and in each cabbage somebody lives.
    public Node V7()
    {
        // The counts 5, 4 and 3 must agree with the number of Places in kinds below, and with
        // hidden, lamps and live, which are read by the same index.
        var scene = TouchAndCount(("mushroom", PictureOf("mushroom"), 5), ("pepper", PictureOf("pepper"), 4), ("cabbage", PictureOf("cabbage"), 3));
        // The outer array goes by question and the inner one holds places: two carrots and two
        // corn cobs for each of three questions, twelve in all.
        var others = new (string Name, Sprite Picture, Vector2[][] Places)[]
        {
            ("carrot", "🥕", [[new(600, -140), new(-30, -340)], [new(-360, -330), new(390, -350)], [new(-70, -110), new(400, -320)]]),
            ("corn", "🌽", [[new(515, -340), new(75, -140)], [new(800, -330), new(70, -350)], [new(560, -110), new(-220, -320)]]),
        };
        string[] hidden = ["mouse", "🐸", "pip", "🐱", "🐵"], live = ["🪱", "🐞", "🐌"];
        Color[] lamps = ["#FFC93C", "#FF6B6B", "#FF9A3D", "#B27BEA"];
        (string Name, float Size, Vector2[] Places, Func<int, Node> Does)[] kinds =
        [
            ("mushroom", 240, [new(-300, -310), new(-160, -90), new(245, -320), new(370, -90), new(780, -300)], i =>
            {
                // The mouse is drawn larger than the others, which is why the height of her
                // mushroom is worked out differently, too.
                var friend = Friend(hidden[i], 0, Pose.Cheer, hidden[i] == "mouse" ? .8f : .66f, -130);
                // The mushroom rides on the friend's head. The feet are at -130, so .93 of the
                // height less 125 sets its middle 5 above that point of the body, and less 90 sets
                // it 40 above for the mouse.
                return AsOne(Pic(PictureOf("mushroom"), 0, friend.Height * .93f - (hidden[i] == "mouse" ? 90 : 125), 230), friend);
            }),
            ("pepper", 220, [new(-30, 100), new(230, 200), new(490, 100), new(230, -70)], i => AsOne(Glow(0, 0, 560), Pic(Dyed(Pepper, lamps[i]), 0, 0, 260).Shining().Wobbles(12, .1f).Wobbles(12, .8f))),
            ("cabbage", 280, [new(-380, -110), new(240, -110), new(90, -320)], i =>
                AsOne(AsOne(Glow(0, 0, 900), Pic(Giant, 0, 0, 450).Floating(), Window(0, 10, 180), Friend(live[i], 0, Pose.Wave, .52f, -70).Floating().Feels(Feeling.Happy)).Sized(.75f))),
        ];
        // Zip stops at the shorter side, so a thing without a place would stay where TouchAndCount
        // put it, without a surprise. The index starts again at 0 for each kind.
        foreach (var (name, wide, places, does) in kinds)
            foreach (var (i, (thing, at)) in scene.Get<CounterQuizPart>()!.itemTransList.Where(t => t.Name == name).Zip(places).Index())
            {
                (thing.Position, thing.Scale) = (at, new(wide / thing.Width));
                // Undoes the scale that was just given to the thing, so that the sizes in Does
                // hold as written. A mushroom 120 wide is scaled by 2 to reach 240, and what is
                // found in it by .5.
                var found = Later(does(i).Sized(thing.Width / wide));
                // Looks for the waiting picture before found joins the children, so the search
                // sees just what TouchAndCount made. First throws if no child has a Picture.
                thing["right"].Add(new ComesAlive { Waits = thing.Children.First(c => c.Get<Picture>() is not null), Does = found });
                thing.Add(found);
            }
        var quiz = scene.Get<CounterQuizPart>()!;
        // Nobody counts these.
        const float size = 230;
        // These go to the end of itemTransList, so the counted things keep their indexes. The
        // question's number is part of the name, as in "carrot 0".
        foreach (var (name, picture, places) in others)
            foreach (var (question, at) in places.Index().SelectMany(p => p.Item.Select(at => (p.Index, at))))
                quiz.itemTransList = [.. quiz.itemTransList, scene.Add(Group($"{name} {question}", at.X, at.Y, size, size, new Shape { Color = Color.Clear }, RightMark(size, size), Pic(picture, 0, 0, size), WrongSign(size * .6f)))];
        scene.Add(new OnlyWhatIsCounted());
        // Each of the three backgrounds below has its own bear, so the one that came with the
        // scene would be a second.
        scene["bear"].Hide();
        // The backgrounds follow the order of the kinds: forest for mushrooms, garden for peppers,
        // farm for cabbages.
        return scene.Lying(WithEachQuestion(
            AsOne(Landscape(Place.Forest, 1.3f, -100, 60), Friend("bear", -720, Pose.Count, 1.15f, -390).Feels(Feeling.Surprised)),
            AsOne(Landscape(new(Place.Garden, Mood.Evening), 1.3f, -100, 60), Greenhouse(230, 70).Sized(1.45f), Friend("bear", -700, Pose.PointUp, 1.15f, -390)),
            AsOne(Landscape(new(Place.Farm, Mood.Night), 1.3f, -100, 60), Friend("bear", -750, Pose.Hold, 1.15f, -390, "🔦").Wears(Clothes.Pyjamas).Feels(Feeling.Tired))));
    }

    /// <summary>
    /// The roof's path has its foot at 170, just on the upper edge of the box. In V7 it stands at
    /// 230, 70 and is 1.45 times as large, so the stems end near x -31, 239 and 491, a little above
    /// three of the peppers at -30, 230 and 490. If it moves, the peppers have to move, too.
    /// </summary>
    static Node Greenhouse(float x, float y) => Group("greenhouse", x, y, 0, 0,
        Cut("M -320 0 L 0 -130 L 320 0 Z", 20, "#DDF4FF", "#BFE6FF").At(0, 170),
        Box(0, -30, 600, 400, 16, "#F1FBFF", "#CDEBFA").Edged(16, Color.White),
        Box(0, -30, 12, 380, 6, Color.White),
        Box(0, -30, 580, 12, 6, Color.White),
        // A plant, from which they hang.
        Cord("#4F9A3E", 20, new(0, -225), new(-8, -60), new(6, 130)),
        Cord("#4F9A3E", 14, new(-4, -90), new(-90, 20), new(-180, 70)),
        Cord("#4F9A3E", 14, new(-4, -90), new(90, 20), new(180, 70)),
        Pic("🍃", -96, -40, 110),
        Pic("🍃", 90, -60, 110).Turned(80));
}
