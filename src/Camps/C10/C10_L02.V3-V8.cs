/*
 * Builds the stages of one lesson about plans for the weekend as trees of nodes: pages with
 * questions, a scene where things are dragged, a talk in pictures and sentences with a gap. The
 * public methods take no arguments and return a ready Node; they give texts, names and pictures to
 * builders such as AskOnPages, ThenBring or TalkInPictures, along with the part that runs the
 * stage. Small static helpers place the figures, so positions are worked out in one spot and
 * reused. A question finds its answer by a plain string, which has to be the name of a Spot in the
 * same view. No method here writes a field of C10_L02, so the stages don't depend on each other.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Lights;

namespace Kestova.Camps;

// Bear comes along with all plans, and so does his sofa.
public sealed partial class C10_L02
{
    /// <summary>
    /// Fixes the name "bear" and the usual size and height, so most calls give just a place and a
    /// pose. A changed default moves Bear wherever a call leaves that value out, for example in the
    /// waiting poses of V4 and among the three friends of V8. The size comes before the height, so
    /// a call that only wants another height has to name it or give both, as V6 does with 1.4f and
    /// Ground. With null for holds nothing is asked for his hand.
    /// </summary>
    static Node Bears(float x, Pose pose, float size = 1.6f, float y = -420, Sprite? holds = null) => Friend("bear", x, pose, size, y, holds);

    /// <summary>An answer that is a photo of a place.</summary>
    static Node Postcard(string name, float x, float y, Node page) =>
        Spot(name, x, y, 640, 370, AsOne(Box(x, y, 640, 370, 24, Color.White, "#E9EDF5"), Photo(page, x, y, 600)));

    /// <summary>
    /// Seven pages, each with a question, the name of the right answer, the picture to choose in
    /// and what is said afterwards. The name has to be written exactly as in one Spot of that
    /// picture: "go hiking" on the first page is found because Postcard passes its own name on to
    /// Spot. Whoever renames an answer changes both places. The view given to Then belongs to the
    /// page before it and has no Spots, as nothing is chosen there.
    /// </summary>
    public Node V3()
    {
        // Four stones in the river, and one hop for each day.
        static float At(int day) => -690 + day * 460;
        // The day is an index from 0 for Friday to 3 for Monday; another number fails at the array
        // of names. At puts the stones at -690, -230, 230 and 690, evenly around the middle, and
        // as a stone is 420 wide and the step is 460, 40 stay free between two of them. A Spot
        // around a stone has to repeat the same At(day), -270, 420 and 190, or the place to tap no
        // longer lies on the stone. Without a colour it is grey, and the second colour is the
        // first one made darker by a quarter.
        static Node Stone(int day, Color? color = null) => AsOne(
            Box(At(day), -270, 420, 190, 80, color ?? "#DCE3EE", (color ?? "#DCE3EE").Darker(.25f)),
            Text(new[] { "Friday", "Saturday", "Sunday", "Monday" }[day], 84, At(day), -275, 400, weight: 800));
        // Kept in a variable because the very same node is needed twice on the page about
        // tomorrow: it stands in the view, and the Instead within the right Spot points to it. A
        // second call of Bears there would make another bear, one that isn't in the picture. His
        // height of -190 is the same as that of the jumping bear, so the hop starts where he
        // stood.
        var today = Bears(At(1), Pose.Think, 1.25f, -190);
        // The page with the stones is the only one whose picture goes on by itself instead of
        // having a Then. Saturday's stone has no Spot, as it is today and no answer. The right
        // Spot has a second, yellow look of stone 2 and a bear who goes from At(1), -230, to
        // At(2), 230. His move is given .1 and .5, and the cheer .6, their sum, so a change to one
        // of the three needs the others looked at. That page can be written with a bare new(...),
        // since nothing is called on it; the pages followed by Then or Or need the type's name.
        return By(new C10_L02_V3(), () => AskOnPages(Place.Meadow, "bear",
            new QuestionPage("Jun needs boots, a map and an apple. What's he going to do?", "go hiking", View(Place.LivingRoom, 1.5f, 300, 90,
                Friend("jun", -620, Pose.Shoulders, 1.6f, -640), TableEdge(-250, "#8FD3A8"),
                Postcard("sleepover", -95, 120, Page(Place.Bedroom, Mood.Night)),
                Postcard("beach", 560, 300, Page(Place.Beach)),
                Postcard("go hiking", 560, -60, Page(Place.Mountains, Pic("⛰️", 0, -20, 900)))), "I'm going to go hiking, too!")
                .Then(View(Place.Mountains, Mood.Evening, 1.5f, 300, 60,
                    OnSofa(230, -330, 1.4f), Pic("🚩", 690, -20, 560),
                    Friend("jun", -560, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Tired))),
            new QuestionPage("Panda needs a pillow, a torch and a teddy. What's he going to have?", "sleepover", View(Place.Garden, Mood.Evening, 1.4f, -300, 60,
                Friend("panda", -610, Pose.Think, 1.5f, -400),
                Spot("football", -130, -220, 360, 360, Pic("⚽", -130, -220, 370)),
                Spot("sleepover", 460, 0, 900, 760, Near("blue tent", 460, 10, 1000))), "There's room for one bear!").Or(Barbecue, "🎂")
                .Then(View(Place.CampSite, Mood.Night, 1.5f, -300, 60,
                    Moon(-560, 320, 260),
                    Near("blue tent", 100, 90, 1300), OnSofa(100, -370, 1.3f),
                    Friend("panda", -620, Pose.Shrug, 1.4f, -400).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised), Friend("mouse", 780, Pose.Shrug, 1.5f, -400))),
            new QuestionPage("I can smell sausages in the garden. What are they on?", "barbecue", View(Place.Garden, Mood.Evening, 1.4f, 300, 60,
                Bears(-640, Pose.Nose, 1.6f, -480).Feels(Feeling.Yummy),
                Spot("pot", -190, -190, 400, 400, Pic("boiling-pot", -190, -190, 430)),
                Spot("soup", 210, -190, 400, 360, Pic("soup", 210, -200, 420)),
                Spot("barbecue", 680, -90, 560, 600, Pic(Barbecue, 680, -90, 640))), "I'm going to eat just one. Or ten.")
                .Then(View(Place.Garden, Mood.Evening, 1.6f, 0, 90,
                    OnSofa(-330, -360, 1.5f, Feeling.Yummy, "sausage"),
                    Pic(Barbecue, 420, -120, 640),
                    Friend("fox", 810, Pose.Beg, 1.3f, -380).Feels(Feeling.Worried))),
            new QuestionPage("His mum is Mei's aunt. Who is he?", "cousin", View(Place.Station, 1.4f, 300, 60,
                Friend("mei", -640, Pose.Point, 1.6f, -480),
                Spot("grandpa", -150, -60, 380, 660, Friend("grandpa", -150, Pose.Stand, 1.15f, -390)),
                Spot("cousin", 290, -60, 400, 660, Cousins(290, Pose.Stand, 1.3f, -390)),
                Spot("jun", 730, -80, 400, 620, Friend("jun", 730, Pose.Stand, 1.3f, -390))), "Can I be your cousin, too?")
                .Then(View(Place.Station, Mood.Evening, 1.6f, -300, 90,
                    // He has no cousin, but he has a cap.
                    OnSofa(0, -380, 1.5f, Feeling.Happy, wears: "red-cap"),
                    Cousins(-640, Pose.Laugh, 1.5f, -440), Friend("mei", 660, Pose.Laugh, 1.5f, -440))),
            new("Today is Saturday. Which stone is tomorrow?", "tomorrow", View(Place.River, 1.5f, 0, 120,
                Stone(1), Spot("Friday", At(0), -270, 420, 190, Stone(0)), Spot("Monday", At(3), -270, 420, 190, Stone(3)),
                Spot("tomorrow", At(2), -270, 420, 190, Stone(2), Stone(2, "#FFE27A"), new Instead { of = today }, Bears(At(1), Pose.Jump, 1.25f, -190).Moves(At(2), -190, .1f, .5f).Does(Pose.Cheer, .6f)),
                today).Stays(), "One hop, and it's tomorrow!"),
            new QuestionPage("Rabbit will be back in seven days. When is that?", "next week", View(Place.Station, Mood.Evening, 1.4f, 0, 60,
                Friend("rabbit", -640, Pose.Wave, 1.2f, -420), Pic("🧳", -340, -290, 250),
                Spot("tomorrow", 10, 20, 480, 560, Pic(Tomorrow, 10, 20, 500)),
                Spot("next week", 590, 20, 480, 560, Pic(NextWeek, 590, 20, 500))), "I'm going to wait here. On my sofa.").Or("⏰")
                .Then(View(Place.Station, Mood.Night | Mood.Snow, 1.6f, 300, 90,
                    Beam(0, 60, 1500, 1240), OnSofa(0, -380, 1.6f, Feeling.Asleep), Pic("💤", 330, 360, 230), Friend("snail", 700, size: 1.4f, y: -420))),
            new QuestionPage("First I write it, then I do it. What is it?", "plan", View(Place.LivingRoom, Mood.Night, 1.5f, -300, 90,
                Beam(-560, 60, 1000, 1200),
                Bears(-600, Pose.Think, 1.6f, -470),
                Spot("map", -40, -200, 400, 400, Pic("🗺️", -40, -200, 420)),
                Spot("plan", 520, 40, 640, 820, Pic(Plan, 520, 40, 840))), "It's a long plan. All your plans are in it!").Or("✉️", "📕")
                .Then(View(Place.LivingRoom, Mood.Night, 1.5f, -300, 90,
                    Box(230, 60, 1340, 700, 30, "#FFFDF5", "#F3E7CF"),
                    // To the mountains, to the tent, to the sausages, and each time with the sofa.
                    AsOne(new Sprite[] { "⛰️", "⛺", Barbecue }.Select((where, i) => AsOne(Pic(where, -200 + i * 430, 210, 330), Furniture("sofa", -200 + i * 430, -100, .62f)))),
                    Bears(-650, Pose.Cheer, 1.6f, -560).Feels(Feeling.Proud)))));
    }

    // Hour by hour Bear's weekend fills the stage. He lacks one thing at a time.
    public Node V4()
    {
        (string Name, Sprite Picture, string Plan, string Said, Backdrop At, Node Waits, Node Does)[] plans =
        [
            ("pancakes", "pancake", "On Saturday morning I'm going to make pancakes.", "One for you, nine for me.", new(Place.Kitchen),
                Bears(-460, Pose.Think), AsOne(Bears(-480, Pose.Eat, holds: "pancake"), AsOne(Enumerable.Range(0, 9).Select(i => Pic("pancake", 330 + i % 2 * 20, -330 + i * 62, 620))))),
            ("football", "⚽", "After that we're going to play football.", "I'm going to be the goal.", new(Place.Park),
                Bears(-460, Pose.Cheer), AsOne(OnSofa(-330, -380, 1.4f, Feeling.Surprised, "⚽"), Friend("fox", 520, Pose.Cheer, 1.5f, -420))),
            ("barbecue", PictureOf("barbecue"), "In the afternoon there's a barbecue.", "Bring your own sausage!", new(Place.Garden, Mood.Evening),
                Bears(-460, Pose.Wave), AsOne(Bears(-560, Pose.Eat, holds: "sausage"), Pic(Barbecue, 60, -110, 620), Friend("fox", 620, Pose.Beg, 1.4f, -420).Feels(Feeling.Hungry))),
            ("sleepover", "sleeping-bag", "At night we're going to have a sleepover.", "Please don't wake the owl.", new(Place.LivingRoom, Mood.Night),
                Bears(-460, Pose.Cheer), AsOne(Friend("owl", -230, Pose.SleepInBed, 1.5f, -420), Bears(620, Pose.Hush, 1.5f).Wears(Clothes.Pyjamas))),
            (Hiking, "🥾", "On Sunday we're going to go hiking.", "Up the hill and down again.", new(Place.Mountains),
                // He leaves nothing at home.
                Bears(-460, Pose.Shrug), AsOne(Furniture("sofa", -330, -220, 1.5f), Bears(330, Pose.Push).AtIt().Wears(Clothes.Boots), Friend("snail", -330, size: .9f, y: -130))),
            ("picnic", "🧺", "We're going to eat at the top.", "The basket was the heavy part.", new(Place.Hills, Mood.Evening),
                Bears(-460, Pose.Think), AsOne(OnSofa(-260, -380, 1.4f, Feeling.Yummy, "🥪"), Pic("🧺", 330, -170, 560), Friend("mouse", 740, Pose.Fall, 1.2f, -420))),
            ("Leo", PhotoOfLeo, "Then Mei's cousin is coming to tea.", "Leo loves cake, too.", new(Place.LivingRoom, Mood.Evening),
                Bears(-460, Pose.Clap), AsOne(Bears(-480, Pose.Head).Feels(Feeling.Surprised), Friend(Leo, 360, Pose.Eat, 1.35f, -430, "🍰", "red-cap"))),
            ("bath", "🛁", "In the evening I'm going to sit in the bath.", "Monday can come. I'm clean!", new(Place.Bathroom, Mood.Night),
                Bears(-460, Pose.Shrug), AsOne(Bath(0, -170, 1300, Friend("bear", 60, Pose.Cheer, 1.5f, -320).Wears(Clothes.Bathing)), Pic("🫧", 600, 230, 360))),
        ];
        // Everything comes from the one list of plans: the cards to drag take name and picture
        // from it, and each plan becomes one Lacking. The first four plans get the orange Saturday
        // sign and the other four the red Sunday one, so the order of the list is the order of the
        // weekend. The index i * 3 % 4 gives 0, 3, 2, 1 and then the same again: living room,
        // bedroom, library, kitchen, and never the same room twice in a row. The copy made by
        // "with" puts the table in front of Bear while the list itself keeps its old Waits.
        var scene = LookFirst.ThenBring(new introDrag9Answerpart(), Place.LivingRoom,
            [
                ("bear sad", "My weekend is empty!", View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 90, OnSofa(0, -380, 1.6f, Feeling.Sad))),
                ("bear", "Listen, and bring me what I need for my plans.", View(Place.LivingRoom, Mood.Evening, 1.8f, 300, 120, Friend("bear", -460, Pose.Point, 1.8f, -620), Pic(Plan, 420, 40, 860))),
                ("bear happy", "Are you ready? Here's the first one!", View(Place.Kitchen, 1.7f, -300, 120, Friend("bear", -360, Pose.Cheer, 1.8f, -620), Pic("pancake", 480, -130, 660))),
            ],
            [.. plans.Select(p => (p.Name, (Sprite?)p.Picture))],
            // He stands behind a table with three things on it.
            [.. plans.Select(p => p with { Waits = AsOne(p.Waits, TableEdge(-130, "#F2C48D")) }).Select((p, i) => new Lacking(
                // He plans at home, from room to room: where it happens is seen then.
                View(new[] { Place.LivingRoom, Place.Kitchen, Place.Library, Place.Bedroom }[i * 3 % 4], 1.5f, 0, 90, p.Waits),
                Flat("day", 590, 470, 400, 92, i < 4 ? Color.Orange : Color.Red, 40).With(Text(i < 4 ? "Saturday" : "Sunday", 60, 0, 0, 380, color: Color.White, weight: 800)))
            {
                // Here p is the copy with the table, so PlaceFor gets the same Waits node that
                // stands in the view above, together with the view that shows the plan being
                // carried out. The wrong cards lie 2 and 5 places further on, round the end of the
                // list: plan 0 gets barbecue and picnic, plan 6 gets pancakes and sleepover. As
                // neither 2 nor 5 is a multiple of 8 and they differ, the right card is never
                // among them and no card comes twice. The 8 is the length of the list: with fewer
                // plans the index could run past its end, with more the last ones would never be
                // offered.
                Asks = ("bear", p.Plan),
                Answers = [new(p.Name, LookFirst.PlaceFor(p.Name, 380, 175, 440, p.Waits, View(p.At, 1.5f, 0, 90, p.Does).Bare(Furnishing.Bath)), ("bear", p.Said))],
                Others = [plans[(i + 2) % 8].Name, plans[(i + 5) % 8].Name],
            })]).Loose(-185);
        // With room around each.
        foreach (var home in scene.Children.Select(page => page.Child("cards")).OfType<Node>().SelectMany(row => row.Children)) home[0]["face"].Scale = Vector2.One;
        // The loop before this had to wait until the scene was built, because it looks for the
        // finished cards by name. Pages without a "cards" child give null, and OfType leaves those
        // out, so the opening pictures need no special case. In each home of a row it takes the
        // first child and sets its "face" back to full scale. If the cards get another structure
        // or other names, this lookup has to change with them.
        return scene;
    }

    // Only the last pictures show from where Fox phones.
    public Node V5() => By(new C10_L02_V5(), () => TalkInPictures(
        View(Place.Kitchen, Mood.Evening, 1.5f, 0, 100, Friend("rabbit", -460, Pose.Laugh, 1.6f, -680), Friend("fox", 460, Pose.Eat, 1.7f, -700, "🥕"), TableEdge(-280, "#B9A2E8"), Pic("🥕", 0, -170, 260), Pic("🥕", -130, -190, 240)),
        ("fox", "Rabbit, what are you going to do tomorrow?",
            View(Place.Street, Mood.Evening, 1.8f, 300, 120, Friend("fox", -60, Pose.Phone, 2.1f, -820))),
        ("rabbit", "I'm going to bake a carrot cake.",
            View(Place.Kitchen, Mood.Evening, 1.5f, 300, 100,
                Friend("rabbit", -420, Pose.Phone, 1.6f, -680), TableEdge(-260, "#B9A2E8"),
                AsOne(new[] { 130, 330, 530 }.Select(x => Pic("🥕", x, -110, 330))), Pic("🥚", 760, -170, 200))),
        ("fox happy", "Lovely! Then I'm going to visit you.",
            View(Place.Street, Mood.Evening, 2, -500, 150,
                Friend("fox", -440, Pose.Phone, 1.9f, -720).Feels(Feeling.Yummy), Pill("thought", 400, 130, 820, 660, Color.White), Pill("puff", 10, -210, 110, 80, Color.White),
                Pill("puff", -70, -290, 60, 44, Color.White), Pic("🍰", 400, 130, 540))),
        ("rabbit laughs", "It isn't for tomorrow. It's for next week.",
            View(Place.Kitchen, Mood.Evening, 1.7f, -500, 120, Friend("rabbit", -560, Pose.Point, 1.5f, -620), Pic(NextWeek, 330, 60, 880))),
        ("fox sad", "Next week? That's seven days without cake!",
            View(Place.Street, Mood.Night | Mood.Rain, 1.7f, 0, 120, Friend("fox", 0, Pose.Phone, 2, -780).Feels(Feeling.Cries))),
        ("rabbit surprised", "Fox, why can I hear you twice?",
            View(Place.Kitchen, Mood.Night, 1.6f, 300, 120,
                Box(420, 110, 900, 820, 30, "#FFF6E6", "#F0D9B5"),
                Group("window", 420, 110, 800, 720, new Mask { Radius = 12 }, new Shape { Color = "#33407E", Bottom = "#5A62A8", Radius = 12, Touchable = false }, Friend("fox", 60, Pose.Phone, 1.5f, -620).Feels(Feeling.Hungry)),
                Friend("rabbit", -470, Pose.Phone, 1.7f, -700).FacingRight())),
        ("fox shy", "My plan was to wait here.",
            View(Place.Kitchen, Mood.Night, 1.6f, -400, 120,
                Stretched("scenery/open door", 300, 60, 1000, 1060),
                Friend("fox", 250, Pose.Hold, 1.6f, -470, "🥄").Feels(Feeling.Shy).Wears(Clothes.Pyjamas),
                Friend("rabbit", -560, Pose.Laugh, 1.6f, -600)))));

    /// <summary>
    /// Nine sentences, each with the right word in square brackets, three wrong words parted by
    /// commas, the picture for the question and the picture for afterwards. The part C10_L02_V6
    /// counts from 0 and speaks after number 7, which is the eighth sentence, the one about staying
    /// at home. So Bear's plan has to remain the ninth and last: a page added or taken away before
    /// it means that SpeaksAfter has to change, too.
    /// </summary>
    public Node V6()
    {
        // This is no answer to a sentence, whatever the field is called: ClickedRight narrates it
        // once the eighth sentence is whole, while the line, the paper and the group of words are
        // hidden. It announces the ninth picture, where Bear stands in the Hold pose with
        // SofaPlan, so text and last page have to be changed together.
        var part = new C10_L02_V6 { m_rightAnswer = "There's one more picture. Bear is holding something!" };
        // Takes the text from the field and not from a second copy, so that what is read and what
        // is heard can't drift apart. For that the text has to be set first. The part reads both
        // fields only when it narrates them, long after the pages are made.
        part.m_rightAudio = Spoken(part.m_rightAnswer);
        // The order of the entries is the order of play, for TellQuestion shows the picture and
        // the text that have the same index. Where something moves in the second picture, it
        // begins at its place in the first: the sausage lies at 0, 80 in both, then goes by -200,
        // 330 to -440, 265, near Bear's head at -450. Its second move is given .5, which is the .1
        // and .4 of the first together. Wrong words are written as they would stand in the gap,
        // hence the capitals in the sentence that begins with Tomorrow.
        return part.OnPages(Place.Park,
            ("Fox is turning the sausages at the [barbecue].", "sleepover, cousin, plan",
                SentenceStages.AboveWords(new(Place.Garden, Mood.Evening), Pic(Barbecue, 0, -130, 480), Pic("sausage", 0, 80, 230), Friend("fox", 430, Pose.Point, 1.45f), Bears(-450, Pose.Stand, 1.4f, Ground)),
                SentenceStages.AboveWords(new(Place.Garden, Mood.Evening), Pic(Barbecue, 0, -130, 480), Friend("fox", 430, Pose.Cheer, 1.45f),
                    Bears(-450, Pose.Head, 1.4f, Ground).Feels(Feeling.Surprised), Pic("sausage", 0, 80, 230).Moves(-200, 330, .1f, .4f).Moves(-440, 265, .5f, .4f))),
            ("Leo is Mei's [cousin].", "plan, barbecue, sleepover",
                SentenceStages.AboveWords(new(Place.Beach), Cousins(330, Pose.Wave, 1.25f), Friend("mei", -330, Pose.Cheer, 1.4f)),
                SentenceStages.AboveWords(new(Place.Beach), Together("mei", Pose.Hug, Leo, 0, 1.5f), Pic("💛", 60, 330, 170).Comes(.4f))),
            ("Bring your pillow to the [sleepover]!", "barbecue, cousin, plan",
                SentenceStages.AboveWords(new(Place.Bedroom, Mood.Night), Friend("panda", -380, Pose.Carry, 1.45f, holds: Pillow), Friend("mouse", 360, Pose.Cheer, 1.6f)),
                SentenceStages.AboveWords(new(Place.Bedroom, Mood.Night), Friend("panda", -380, Pose.Cheer, 1.45f), Friend("mouse", 360, Pose.Fall, 1.6f).Feels(Feeling.Laughs),
                    Pic("pillow", -200, 130, 300).Moves(180, 40, .1f, .5f), Pic("white feather", 100, 300, 130).Comes(.6f), Pic("white feather", 560, 200, 130).Turned(50).Comes(.7f))),
            ("Put on your boots. We're going [hiking].", "sleeping, swimming, cooking",
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("jun", -330, Pose.Walk, 1.45f, holds: "🎒").AtIt(), Bears(330, Pose.Toes, 1.4f, Ground).Wears(Clothes.Boots)),
                SentenceStages.AboveWords(new(Place.Mountains, Mood.Evening), Friend("jun", -460, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Tired), OnSofa(260, Ground, 1.3f))),
            ("Today is Monday. [Tomorrow] is Tuesday.", "Yesterday, Next week, Last week",
                SentenceStages.AboveWords(new(Place.Classroom), Friend("owl", -560, Pose.Point, 1.45f), Sheet("Monday", -80, Color.Red), Sheet("Tuesday", 460, Color.Blue)),
                SentenceStages.AboveWords(new(Place.Classroom), Friend("owl", -560, Pose.Cheer, 1.45f), Sheet("Monday", -80, Color.Red).Moves(-900, 700, .1f, .8f).Turns(140, .1f, .8f).Meant(), Sheet("Tuesday", 460, Color.Blue).Grows(1.2f, .5f, .4f))),
            ("No, not this week. Come [next week]!", "last week, last night, yesterday",
                SentenceStages.AboveWords(new(Place.Street, Mood.Evening), Friend("rabbit", 330, Pose.Refuse, 1.45f), Friend("fox", -330, Pose.Hold, 1.4f, holds: "🍴").Feels(Feeling.Hungry)),
                SentenceStages.AboveWords(new(Place.Street, Mood.Night), Friend("rabbit", -480, Pose.Point, 1.45f).FacingRight(), Pic(NextWeek, 20, 90, 480), Friend("fox", 580, Pose.SitOnTheGround, 1.4f).Feels(Feeling.Asleep))),
            ("What are you [going] to do on Sunday?", "baking, eating, singing",
                SentenceStages.AboveWords(new(Place.Park, Mood.Evening), Friend("pip", -380, Pose.Ask, 1.6f), Friend("panda", 330, Pose.Think, 1.45f)),
                SentenceStages.AboveWords(new(Place.Park, Mood.Evening), Friend("pip", -380, Pose.Laugh, 1.6f), Friend("panda", 330, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep), Pic("💤", 560, 200, 190).Comes(.4f))),
            ("We aren't going to [stay] at home.", "visit, bring, pack",
                SentenceStages.AboveWords(new(Place.LivingRoom), Friend("jun", -330, Pose.Point, 1.45f), Friend("mei", 330, Pose.Jump, 1.45f)),
                SentenceStages.AboveWords(new(Place.Meadow), Friend("jun", -300, Pose.Run, 1.3f).Walks(130, .1f), Friend("mei", 100, Pose.Run, 1.3f).Walks(520, .1f),
                    // At home is where his sofa is.
                    OnSofa(-1300, Ground, 1.1f).Moves(-480, Ground, .2f, 1))),
            ("At last Bear has a [plan].", "cousin, sleepover, barbecue",
                SentenceStages.AboveWords(new(Place.LivingRoom), Bears(0, Pose.Hold, 1.45f, Ground, SofaPlan).Feels(Feeling.Proud)),
                // Nobody else needs so little paper for a week.
                SentenceStages.AboveWords(new(Place.LivingRoom), Bears(-380, Pose.Cheer, 1.45f, Ground), Flat("paper", 330, 60, 460, 600, "#FFFDF5", 26).With(Furniture("sofa", 0, 90, .55f), Furniture("sofa", 0, -80, .55f), Furniture("sofa", 0, -250, .55f)))));

        // The strip and the day's name go into the Box by With and are placed from its middle,
        // unlike the parts of a Stone, which AsOne takes at their places on the stage. That is why
        // they have 0 for x although the sheets stand at -80 and 460. The strip is 90 high with
        // its middle at 175, so it ends at 220, exactly the upper edge of a sheet 440 high. Both
        // pictures of the page call this with the same x, so Monday flies off from where it hung.
        static Node Sheet(string day, float x, Color color) => Box(x, 80, 440, 440, 30, "#FFFDF5", "#F4EBD5")
            .With(Flat("top", 0, 175, 440, 90, color, 30), Text(day, 88, 0, -40, 410, weight: 800));
    }

    // Everybody is packed, nearly. What is still missing, the snail has carried there since last week.
    public Node V7() => AskOnPages(new C10_L02_V7(), Place.Hills, "snail",
        new QuestionPage("Jun is going to walk up a mountain.", "boots", Packing(new(Place.LivingRoom), "#8FD3A8",
            Friend("jun", -600, Pose.Shrug, 1.7f, -680),
            ("boots", "🥾"), ("umbrella", "☂️"), ("sausages", "sausage"), ("pillow", "pillow")), "Now his toes are happy, too.")
        { Wrong = "He can't walk on that!" }
            .Then(View(Place.Mountains, Mood.Evening, 1.5f, 300, 60,
                Friend("jun", -330, Pose.Walk, 1.7f, -480).Wears(Clothes.Boots).Walks(-230, .2f),
                Friend("snail", 480, size: 1.5f, y: -420))),
        new QuestionPage("Mei is going to visit her cousin by train.", "train ticket", Packing(new(Place.Kitchen), "#F2A65E",
            Friend("mei", 600, Pose.Shrug, 1.7f, -680),
            ("umbrella", "☂️"), ("train ticket", "🎫"), ("boots", "🥾"), ("woolly hat", "woolly-hat")), "A ticket for me, too, please!")
        { Wrong = "The driver doesn't want that." }
            .Then(View(Place.Station, Mood.Evening, 1.5f, -300, 60,
                Pic("🚆", 560, -20, 900),
                Friend("mei", -420, Pose.Hold, 1.6f, -440, "🎫").Feels(Feeling.Happy),
                Friend("snail", 60, size: 1.1f, y: -420))),
        new QuestionPage("Panda is going to sleep at Mouse's house.", "pillow", Packing(new(Place.Hills), "#6F7FC4",
            Friend("panda", -600, Pose.Shrug, 1.7f, -680),
            ("sausages", "sausage"), ("train ticket", "🎫"), ("pillow", "pillow"), ("umbrella", "☂️")), "Shh! I'm going to sleep, too.")
        { Wrong = "He can't put his head on it." }
            .Then(View(Place.Bedroom, Mood.Night, 1.6f, -300, 120,
                Friend("panda", -230, Pose.SleepInBed, 1.6f, -430), Friend("snail", 610, size: 1.5f, y: -430).Feels(Feeling.Asleep), Pic("💤", 700, 180, 260).Comes(.4f))),
        new QuestionPage("Dad is going to cook for everybody.", "sausages", Packing(new(Place.Garden, Mood.Evening), "#E9838A",
            Friend("dad", 600, Pose.Think, 1.55f, -680),
            ("sausages", "sausage"), ("boots", "🥾"), ("pillow", "pillow"), ("train ticket", "🎫")), "Fifty, please. Fox is coming.")
        { Wrong = "Please don't cook that!" }
            .Then(View(Place.Garden, Mood.Evening, 1.5f, 300, 60,
                Pic("soft light", -60, 60, 1200),
                Friend("dad", -560, Pose.Cheer, 1.45f, -460), Pic("🔥", -60, 110, 280).Comes(.2f), Pic(Barbecue, -60, -120, 600),
                Friend("fox", 430, Pose.Run, 1.5f, -440).Feels(Feeling.Hungry), Friend("snail", 810, size: 1, y: -430))),
        new QuestionPage("It's going to rain all day.", "umbrella", Packing(new(Place.Street), "#8FB8E0",
            Friend("pip", -600, Pose.Shrug, 1.8f, -640),
            ("pyjamas", "pyjamas"), ("train ticket", "🎫"), ("umbrella", "☂️"), ("sausages", "sausage")), "I don't need one. I've got a house.")
        { Wrong = "You'll get wet with that." }
            .Then(View(Place.Street, Mood.Rain, 1.6f, -300, 90,
                Friend("pip", -360, Pose.Shelter, 1.7f, -460).Feels(Feeling.Happy), Friend("snail", 420, size: 1.9f, y: -430), Pic("💧", 260, 330, 120).Moves(260, 100, .1f, .5f))),
        new QuestionPage("Rabbit is going to jump into the lake.", "swimsuit", Packing(new(Place.Hills, Mood.Evening), "#FFD36E",
            Friend("rabbit", 600, Pose.Shrug, 1.55f, -680),
            ("raincoat", "raincoat"), ("swimsuit", "🩱"), ("woolly hat", "woolly-hat"), ("pyjamas", "pyjamas")), "Splash! Now I'm wet, too.")
        { Wrong = "Nobody swims in that." }
            .Then(View(Place.River, 1.5f, 300, 60,
                Friend("rabbit", -200, Pose.Cheer, 1.7f, -690), Flat("water", 0, -420, 2600, 300, "#4FB1EC", 0), Near("swell", -200, -290, 1300),
                Pic("💦", -680, 160, 440).Comes(.1f).Sounds("fx:splash", .1f),
                Friend("snail", 660, size: 1.3f, y: -300).Feels(Feeling.Surprised))));

    /// <summary>Somebody behind a table, on the side where they stand, with four things to take along.</summary>
    static Node Packing(Backdrop place, Color cloth, Node who, params (string Name, Sprite Look)[] things)
    {
        // Either -1 or 1, read from where the person was placed, so a call doesn't have to give
        // the side as well. Somebody exactly in the middle would give 0, and then all things would
        // lie on one heap at 0. The callers use -600 or 600.
        var side = MathF.Sign(who.Position.X);
        // Everything is mirrored by side. For somebody at -600 the four things lie at -160, 145,
        // 450 and 755, for somebody at 600 at 160, -145, -450 and -755: the first one named is
        // nearest to the person and the row leads away. A Spot is 300 wide and the step 305, so
        // neighbours don't overlap. A fifth thing would land 1060 from the middle. Spot and
        // picture use the same formula for x and have to keep doing so, and a thing's name is what
        // the page's answer is compared with by eye when writing one.
        return View(place, 1.5f, side * -300, 90, [who, TableEdge(-310, cloth), .. things.Select((thing, i) => Spot(thing.Name, side * (160 - i * 305), -125, 300, 400, Pic(thing.Look, side * (160 - i * 305), -130, 360)))]);
    }

    // Whoever it was still has something of it in hand, and does it once more.
    public Node V8() => AskOnPages(new C10_L02_V8(), Place.LivingRoom, "mouse",
        new QuestionPage("Who had no plan for Saturday?", "bear", Three(new(Place.Park, Mood.Evening),
            ("fox", x => Friend("fox", x, Pose.Wave, 1.4f, -420)), ("panda", x => Friend("panda", x, Pose.Stand, 1.4f, -420)), ("bear", x => Bears(x, Pose.Wave, 1.4f))), "And then he had the best one.")
        { Wrong = "This friend had a plan." }
            .Then(View(Place.LivingRoom, Mood.Evening, 1.5f, 300, 90,
                OnSofa(60, -380, 1.6f, Feeling.Proud), Friend("mouse", -640, Pose.Clap, 1.6f, -420), Friend("fox", 740, Pose.Clap, 1.3f, -420))),
        new QuestionPage("Who showed us a photo of a boy?", "mei", Three(new(Place.Station),
            ("mei", x => AtWindow(x, Friend("mei", 0, Pose.Wave, 1.6f, -560))), ("owl", x => AtWindow(x, Friend("owl", 0, Pose.Wave, 1.6f, -560))), ("jun", x => AtWindow(x, Friend("jun", 0, Pose.Stand, 1.6f, -560)))), "That was her cousin Leo.")
        { Wrong = "No photo here! Try again." }
            .Then(View(Place.Station, 1.8f, -300, 120,
                Panel("photo", 330, 70, 1000, 640, Color.White, Photo(Page(Place.Beach, Cousins(0, Pose.Wave, 1.9f, -680)), 0, 0, 930)).Turned(5),
                Friend("mei", -560, Pose.Point, 1.8f, -640))),
        new QuestionPage("Who climbed up the cushions?", "jun", Three(new(Place.LivingRoom, Mood.Evening),
            ("panda", x => Friend("panda", x, Pose.Carry, 1.4f, -420, "cushion")), ("jun", x => Friend("jun", x, Pose.Carry, 1.5f, -420, "cushion")), ("mei", x => Friend("mei", x, Pose.Carry, 1.4f, -420, "cushion"))), "The sofa was his mountain.")
        { Wrong = "This friend stayed on the floor." }
            .Then(View(Place.LivingRoom, 1.5f, -300, 90,
                Furniture("sofa", 0, -220, 2.9f),
                AsOne(Enumerable.Range(0, 3).SelectMany(row => SideBySide(4 - row, 250).Select((x, i) => Pic("cushion", x, -280 + row * 165, 330).Turned(45 + i % 3 * 9)))),
                Friend("jun", 0, Pose.Cheer, .68f, 125).Meant(),
                Friend("🐱", 760, Pose.Stand, 1.2f, -420))),
        new QuestionPage("Who cooked with a torch?", "fox", Three(new(Place.Kitchen, Mood.Night),
            ("fox", x => Friend("fox", x, Pose.Hold, 1.5f, -420, "🔦")), ("rabbit", x => Friend("rabbit", x, Pose.Hold, 1.3f, -420, "🔦")), ("pip", x => Friend("pip", x, Pose.Hold, 1.5f, -420, "🔦"))), "The sausages were cold but red.")
        { Wrong = "Look for somebody hungry." }
            .Then(View(Place.LivingRoom, Mood.Night, 1.7f, 300, 120,
                Friend("fox", -460, Pose.Point, 1.8f, -620), Pic(Barbecue, 300, -120, 680), Pill("glow", 300, 80, 600, 280, "#FF503C66"), Pic("🔦", 300, -270, 250).Turned(45))),
        new QuestionPage("Who carried a pillow through the park?", "panda", Three(new(Place.Park),
            ("bear", x => Bears(x, Pose.Stand, 1.4f)), ("mei", x => Friend("mei", x, Pose.Wave, 1.4f, -420)),
            ("panda", x => Friend("panda", x, Pose.Wave, 1.4f, -420))), "He's always a little sleepy.")
        { Wrong = "Look for somebody sleepy." }
            .Then(View(Place.Park, Mood.Night, 1.6f, -300, 90,
                Moon(-520, 300, 280),
                Friend("panda", 100, Pose.Carry, 1.8f, -520, Pillow).Wears(Clothes.Pyjamas).Feels(Feeling.Asleep), Pic("💤", 520, 300, 260).Comes(.4f))),
        new QuestionPage("Who told stories all night?", "owl", Three(new(Place.CampSite, Mood.Night),
            ("jun", x => InTent("orange tent", x, Friend("jun", x, Pose.SitOnTheGround, 1.2f, -420))), ("owl", x => InTent("blue tent", x, Friend("owl", x, Pose.SitOnTheGround, 1.2f, -420))),
            ("fox", x => InTent("orange tent", x, Friend("fox", x, Pose.SitOnTheGround, 1.2f, -420)))), "And Bear didn't sleep at all.")
        { Wrong = "This one was asleep." }
            .Then(View(Place.CampSite, Mood.Night, 1.5f, -200, 90,
                Near("blue tent", -330, 60, 1200).Shining(),
                Bears(-330, Pose.Mouth, 1.5f, -420).Feels(Feeling.Scared).Trembles(),
                Pic("soft light", 440, -60, 1000), Friend("owl", 440, Pose.Read, 1.7f, -420))));

    /// <summary>
    /// The friends come as functions because their place is decided here: x is -560, 0 or 560, and
    /// the Spot and the figure get the same one. A Spot is 480 wide, so 80 stay free between two.
    /// The step also matters for AtWindow, whose wall is 562 wide: three of them overlap by 2 and
    /// look like one long train without gaps. With another step that width has to follow. The right
    /// name may stand anywhere in the row, as it is the name that counts and not the position.
    /// </summary>
    static Node Three(Backdrop place, params (string Name, Func<float, Node> Stands)[] friends) => View(place, 1.5f, 0, 90,
        friends.Select((friend, i) => Spot(friend.Name, -560 + i * 560, -60, 480, 700, friend.Stands(-560 + i * 560))));

    /// <summary>
    /// The guest has to be placed at the same x as the tent, because AsOne leaves both at their
    /// places on the stage. In AtWindow it is different: there the guest goes into a Group that
    /// already stands at x, and so is given 0. Only the tent is made to shine, not the one who sits
    /// in it. Joined into one node, tent and guest can be handed to Three as a single figure.
    /// </summary>
    static Node InTent(string tent, float x, Node who) => AsOne(Near(tent, x, -40, 760).Shining(), who);

    /// <summary>A piece of a train, and whoever looks out of it.</summary>
    static Node AtWindow(float x, Node who) => AsOne(
        Box(x, 60, 562, 1160, 0, "#5FBF8F", "#2F8F68"), Box(x, -330, 562, 50, 0, "#FFE27A"),
        Box(x, 60, 500, 680, 70, "#F4F8FF", "#C9D6EA"),
        Group("window", x, 60, 440, 620, new Mask { Radius = 50 }, new Shape { Color = "#FFE9B8", Bottom = "#F2BE7A", Radius = 50, Touchable = false }, who));
}
