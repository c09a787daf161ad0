/*
 * Builds the scenes V4 to V9, in which wonders are asked about and the frog turns up in the
 * pictures that follow. V4, V5, V8 and V9 set up a part with its questions and put it into a
 * scene; V6 and V7 hand pages to AskOnPages. What belongs to one question is linked by its place
 * in a list: the line, the picture, the surroundings and the view that follows must keep the same
 * order. Answers are linked by text, so the name of a card or spot has to be exactly the answer of
 * its question. Small helpers at the top keep the frog and the tourist alike in the scenes that
 * use them.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Panda takes photos of all the wonders, and the frog from Grandpa's pond jumps into each of them.
public sealed partial class C12_L13
{
    static Node Frog(float x, float y, float size = 230) => Pic("🐸", x, y, size).Floating();

    /// <summary>
    /// V6 and V9 put this straight after LongWall(), and V8 lets its brick land almost here, at
    /// (365, -50). Whoever changes the wall has to move these places with it.
    /// </summary>
    static Node OnTheParapet() => Frog(365, -40, 210);

    /// <summary>
    /// It is one panda in a hat, with its feet at -400 unless the zoom or pose asks for more. V7
    /// passes Pose.Wave when the frog takes the photo instead.
    /// </summary>
    static Node Tourists(float x, float size = 1.15f, Pose pose = Pose.TakeAPhoto) => Friend("panda", x, pose, size, -400, wears: "👒");

    // What is asked about stands in a place of its own, and buttons at the right edge.
    static Node Around(params IReadOnlyList<Node> places) => WithEachQuestion(places);

    /// <summary>
    /// One row of the table holds all that belongs to a question, and the lists for the part are
    /// then selected from it, so they can't get out of step. The button "it might" takes its own
    /// way through C12_L13_V4: for the first question "yes" gets the reply in Right and "no" the
    /// one in Wrong, but "it might" says the text in Might and goes on to the next question.
    /// </summary>
    public Node V4()
    {
        (Sprite Seen, string Line, string Answer, string Right, string Wrong, string Might, Node Around, Node Then)[] asked =
        [
            (Pyramid, "Does it look older than Grandpa?", "yes", "Yes, for sure. It's older than paper!", "It's as old as a hundred grandpas.", "It does, for sure. It's older than paper!",
                View(Place.Desert, Mood.Day, 1.3f, Friend("🐪", -700, Pose.Stand, .5f, -400)),
                View(Place.Desert, Mood.Day, 1.3f, Pic(Pyramid, 130, 250, 1520), Tourists(-680, .7f), Pic("🎂", -440, -320, 190), Frog(-190, -310, 190))),
            (Hole, "Does this hole hide a pyramid?", "no", "No, only a pond and a surprised worm.", "Bear has looked. He found a frog.", "It might, said Fox, and he's still digging.",
                View(Place.Garden, Mood.Day, 1.5f, Friend("grandpa", -660, Pose.Think, 1.1f, -400)),
                View(Place.Garden, Mood.Day, 1.5f, Oval(160, -330, 1100, 240, "#6CC0F0", "#3F9FE6"), Friend("🪱", 330, Pose.Cheer, 1.5f, -330).Feels(Feeling.Surprised), Frog(0, -190, 330), Friend("fox", -660, Pose.Dig, 1, -400))),
            (StoneDoor, "Does this door hide a secret room?", "it might", "", "How can you know? The door is closed.", "Right! Nobody knows for sure.",
                View(Place.Desert, Mood.Evening, 2, Flat("wall", 0, 0, 2000, 1100, "#D9B98A", 0), Friend("owl", -700, Pose.Think, 1, -400)),
                View(Place.Cave, Mood.Night, 1.3f, Flat("dark", 0, 0, 2000, 1100, "#12142AE8", 0), Friend("owl", -480, Pose.Shrug, 1.3f, -400), Pic("👀", 170, 150, 330), Pic("👀", 620, -120, 230).Comes(1))),
            (AllAround, "Does a wall like this need only one builder?", "no", "No, millions of people helped.", "He'd still be busy today.", "It might, but then he's very, very tired.",
                View(Place.Mountains, Mood.Day, 1.3f, LongWall(), Friend("👷", -360, Pose.Head, 1.1f, -400)),
                View(Place.Mountains, Mood.Day, 1.2f,
                    [LongWall(),
                        .. new[] { (90, -130, .3f), (-50, -190, .42f), (190, -260, .58f), (-230, -330, .8f), (240, -420, 1) }.Select((at, i) => Friend(i % 2 == 0 ? "👷" : "👷🏽",
                            at.Item1, Pose.Carry, at.Item3, at.Item2, Block)),
                        Frog(-390, -40, 210)])),
            (InThePit, "Does it have a body under the ground?", "yes", "Yes, down to its tummy. Surprise!", "People have dug and found it.", "It does, for sure!",
                View(Place.Island, Mood.Day, 1.3f, Friend("bear", -690, Pose.Dig, 1, -400).FacingRight()),
                Page(Place.Island, Flat("earth", 0, -270, 2000, 560, "#8A5A3C", 0), Box(95, -250, 420, 480, 90, stone, dark), Pic("🗿", 60, 200, 560), Friend("bear", -500, Pose.Dig, .65f, 0), Frog(-260, -260, 260))),
            (Ruins, "Does it get visitors from the stars?", "it might", "", "Have you asked them?", "They might be tourists, too. Wave!",
                View(Place.Hills, Mood.Night, 1.3f, Friend("pip", -690, Pose.PointUp, 1, -400)),
                View(Place.Hills, Mood.Night, 1.2f, Pic("🛸", 130, 260, 660).Moves(60, 220, .1f, 1), Pic("👽", -130, -160, 420), Pic("📸", 180, -240, 250), Frog(500, -230, 300), Friend("pip", -680, Pose.Wave, 1, -400))),
        ];
        (string Name, Sprite? Picture)[] answers = [("yes", "👍"), ("no", "👎"), ("it might", null)];
        // There is one colour for each entry of answers, in the same order. A fourth answer
        // without a fourth colour would fail at colours[i].
        Color[] colours = [Color.Green, Color.Red, Color.Orange];
        // The buttons stand at y = 250, 15 and -220. Steps of 235 for a height of 205 leave 30
        // between them.
        Node[] buttons = [.. answers.Select((a, i) => AnswerButton(a.Name, 705, 250 - i * 235, 430, 205, colours[i], a.Picture))];
        // TellQuestion and ClickMight read sprites and m_audioTxt by questionNum, so both need an
        // entry for each problem; Lacks reports it when one is too short. Where the answer is "it
        // might", the row gets no Reply: OnCardClick sends that card to ClickMight before the
        // usual check, and Lacks asks for no extra audio there. The names in answers become the
        // identifiers of the cards, so m_identifier has to be one of them. The first picture in
        // obj is replaced as soon as a question is told.
        var part = new C12_L13_V4
        {
            obj = Pic(Pyramid, -60, 0, 840).Floating(),
            sprites = [.. asked.Select(a => (Sprite?)a.Seen)],
            m_identifier = "it might",
            m_audioTxt = [.. asked.Select(a => new mightAudioText { txt = a.Might, sound = Spoken(a.Might) })],
            problems = [.. asked.Select(a => a.Right == "" ? Ask(a.Line, a.Answer, a.Wrong) : Ask(a.Line, a.Answer, a.Wrong).Reply(a.Right))],
            cards = [.. answers.Select(a => new Card { _identifier = a.Name })],
            cardTransList = buttons,
        };
        // The part and the scene hold the same obj and the same buttons; with copies, TellQuestion
        // would change a picture nobody sees. "fadeOut" has to be a child of the scene by exactly
        // this name, as FadeOut shows it alone for a second and a half before the part finishes.
        return On(Place.Desert, Scene(part,
        [
            Around([.. asked.Select(a => a.Around)]), part.obj, .. buttons, HappensNow(buttons, asked.Select(a => a.Then)),
            Later("fadeOut", View(Place.Desert, Mood.Night, 1.3f, Pic("🛸", 0, 260, 420), Friend("pip", -480, Pose.Wave, 1.25f, -400), Friend("fox", 480, Pose.Wave, 1.2f, -400), Frog(0, -250, 300))),
        ]));
    }

    /// <summary>
    /// Four buttons serve two kinds of question. Answer is the place of the right button, counted
    /// from 0: the stadium has 2, which reads "2,000 years" in the first set of words, and the
    /// photo of the tower has 2 as well, which reads "tower" in the second. The two questions about
    /// age must stay in front, because C12_L13_V5 changes the words at its constant Others.
    /// </summary>
    public Node V5()
    {
        (Sprite Seen, string Line, int Answer, Node Around, Node Then)[] asked =
        [
            (Colosseum, "Fox sang in this stadium. How old is it?", 2, View(Place.Hills, Mood.Day, 1.3f, Friend("fox", -640, Pose.Sing, 1.1f, -400)),
                OnTheSand(Mood.Day, Friend("fox", -60, Pose.Sing, 1.15f, -400), Frog(360, -270, 270), Pic("🌹", -560, -300, 190))),
            (Pyramid, "It's the oldest of all our wonders. How old is it?", 3, View(Place.Desert, Mood.Day, 1.4f, Friend("🐪", -660, Pose.Stand, 1, -400)),
                View(Place.Desert, Mood.Evening, 1.4f, Pic(Pyramid, 60, -20, 900), Tourists(-620), Frog(60, 440, 190))),
            (Photos(0), "It has lost its roof. The roof is on holiday.", 1, View(Place.Museum, Mood.Day, 1.3f, Friend("🐈", -640, Pose.Sit, 1.2f, -400)),
                View(Place.Beach, Mood.Day, 1.4f, Pic(Ruins, -560, -60, 700), Pic("⛱️", 470, 60, 860), Pic(Roof, 240, -230, 640), Frog(700, -290, 240))),
            (Photos(1), "It has got a triangle on every side.", 0, View(Place.Classroom, Mood.Day, 1.5f, Friend("mouse", -660, Pose.PointUp, 1.5f, -400)),
                View(Place.Desert, Mood.Night, 1.2f, Pic(Pyramid, 60, -20, 900), Frog(60, 440, 230).Moves(560, -250, .2f, 1.2f), Friend("mouse", -660, Pose.Clap, 1.5f, -400))),
            (Photos(2), "It's thin, tall and full of tourists.", 2, View(Place.Airport, Mood.Day, 1.3f, Tourists(-660, 1)),
                View(Place.Hills, Mood.Day, 1.2f, Enormous(60), Tourists(-560, .42f), Friend("mum", -400, Pose.TakeAPhoto, .38f, -400), Friend("dad", 430, Pose.TakeAPhoto, .38f, -400), Friend("🐱", 580, Pose.TakeAPhoto, .36f, -400), Frog(60, 470, 120))),
            (Photos(3), "It looks like a sleeping dragon.", 3, View(Place.Library, Mood.Evening, 1.4f, Friend("jun", -660, Pose.Head, 1.1f, -400)),
                View(Place.Mountains, Mood.Evening, 1.4f, Friend("🐉", 60, Pose.Sleep, 2.1f, -380), Pic("💤", 560, 300, 260), Frog(-200, 130, 190), Friend("jun", -700, Pose.Hush, 1, -400))),
        ];
        // The number of colours decides how many buttons there are, and each set in btn_txt needs
        // as many words.
        Color[] colours = [Color.Blue, Color.Orange, Color.Green, "#9B6BD6"];
        // All four start with the same text, since TellQuestion writes the proper word on each
        // before the question is told. They stand at y = 285, 105, -75 and -255.
        Node[] buttons = [.. colours.Select((color, i) => AnswerButton("4,500 years", 705, 285 - i * 180, 430, 155, color))];
        // The cards are called "0" to "3" after their places, and each answer is written as text
        // in the same way, so the two can be compared. Changing the order of the words in btn_txt
        // changes what is right, although no answer in the table has moved.
        var part = new C12_L13_V5
        {
            obj = Pic(Colosseum, 0, -50, 700).Floating(),
            sprites = [.. asked.Select(a => (Sprite?)a.Seen)],
            btn_txt = [new() { txt = ["70 years", "500 years", "2,000 years", "4,500 years"] }, new() { txt = ["pyramid", "ruins", "tower", "wall"] }],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer}"))],
            cards = [.. buttons.Select((_, i) => new Card { _identifier = $"{i}" })],
            cardTransList = buttons,
        };
        // Unlike in V4, the buttons need a group called "buttons": TellQuestion goes through its
        // children to write the words, and Lacks counts them there.
        return On(Place.Library, Scene(part, Around([.. asked.Select(a => a.Around)]), part.obj, Group("buttons", 0, 0, 0, 0, buttons), HappensNow(buttons, asked.Select(a => a.Then))));
    }

    // Its doors are open.
    static Node Lift(float x, Node inside) => AsOne(
        Box(x, 20, 900, 860, 40, "#C4CFE2", "#7F90B0"), Box(x, -30, 740, 730, 10, "#FFF3C9", "#F6D78F"),
        Box(x - 310, -30, 120, 730, 4, "#EEF3FA", "#A9B8D0"), Box(x + 310, -30, 120, 730, 4, "#EEF3FA", "#A9B8D0"),
        Pic("🔼", x - 60, 392, 84), Pic("🔽", x + 60, 392, 84), inside);

    /// <summary>
    /// On each page one looks for who is speaking. The second text names the right spot and must be
    /// spelled like a Spot in the view beside it: "tower" belongs to Spot("tower", …), while
    /// "pyramid" and "ruins" are there to be mistaken for it. From the second page on, the right
    /// spot also carries a closer view in which the frog is found; on the first page it is already
    /// standing beside the tourist.
    /// </summary>
    public Node V6() => AskOnPages(Place.Street, "panda",
        new("I've taken two hundred photos today. Find me!", "tourist",
            View(Place.Street, Mood.Day, 1.3f,
                Spot("owl", -560, -60, 440, 660, Friend("owl", -560, Pose.Read, 1.1f, -400)),
                Spot("tourist", 20, -40, 460, 700, Friend("panda", 20, Pose.Hold, 1.2f, -400, "📷", "👒"), Friend("panda", 20, Pose.Eyes, 1.2f, -400, wears: "👒"), Pic("📸", 330, -270, 230), Pic("💫", 20, 420, 230).Comes(.2f), Frog(330, -90, 190)),
                Spot("fox", 620, -60, 440, 660, Friend("fox", 620, Pose.Hold, 1.1f, -400, "🍦"))),
            "And this one is a photo of my nose."),
        new("I look down on everybody, because I have a lift.", "tower",
            View(Place.Beach, Mood.Day, 1.2f,
                Other("pyramid", Pyramid, -560, -150, 460), Other("ruins", Ruins, 620, -150, 460), Spot("tower", TheTower, 20, 10, 860, _ => InTheTower(Lift(160, Frog(160, -130, 500).Bobs(0, 50, .3f)), Friend("snail", -560, Pose.Wave, 1.5f, -390)))),
            "Going up, Frog?"),
        new("I've lost my roof, and birds live in me.", "ruins",
            View(Place.Hills, Mood.Day, 1.5f,
                Other("tower", TheTower, -600, -80, 560),
                Other("castle", "🏰", 640, -130, 480),
                Spot("ruins", Ruins, 20, -90, 620,
                    _ => View(Place.Hills, Mood.Day, 1.8f, Pic(Ruins, 60, -620, 1700), Pic("🪺", 60, -60, 620).Floating(), Frog(60, 130, 460),
                        Friend("🐦", -620, Pose.Cheer, 1.1f, -100).Feels(Feeling.Surprised)))),
            "That isn't a bird!"),
        new("My point is at the top, and my secrets are at the bottom.", "pyramid",
            View(Place.Desert, Mood.Evening, 1.4f,
                Other("stadium", Colosseum, -600, -150, 500),
                Other("head", "🗿", 640, -130, 500),
                Spot("pyramid", Pyramid, 20, -70, 680,
                    _ => View(Place.Desert, Mood.Evening, 1.6f, Pic(Pyramid, 170, 230, 1700), Flat("frame", 170, -150, 480, 520, "#FFE9A8", 240),
                        Flat("opening", 170, -170, 380, 470, "#66525E", 190), Frog(170, -190, 350).Comes(.3f), Tourists(-560, 1.25f)))),
            "Who's looking out of the door?"),
        new("I'm the wonder that climbs over all the mountains.", "wonder",
            View(Place.Mountains, Mood.Night, 1.6f,
                Other("tower", TheTower, -620, -60, 620),
                Other("pyramid", Pyramid, 640, -90, 560), Spot("wonder", GreatWall, 20, -60, 680, _ => View(Place.Mountains, Mood.Night, 1.2f, LongWall(), OnTheParapet().Comes(.5f), Friend("rabbit", -240, Pose.Mouth, 1.2f, -400).Feels(Feeling.Surprised)))),
            "Oh! And there's the frog again."));

    /// <summary>
    /// Five things from the garden are asked about in pairs, one right and one wrong, with more to
    /// choose from through Or. A number from 0 to 4 stands for the same thing in words, in pages
    /// and in There: pond, pots, broken pots, oranges, tourist. Whoever adds or moves one has to do
    /// so in all three.
    /// </summary>
    public Node V7()
    {
        // Each entry has the view that goes with the word's sentence, then what is said once it is
        // found, then the view that shows what came of it.
        PhotoPage[] pages =
        [
            (View(Place.Garden, Mood.Day, 1.2f, Oval(60, -330, 1000, 230, stone, dark), Oval(60, -320, 900, 180, "#6CC0F0", "#3F9FE6"), Frog(60, -150, 360), Friend("zarir", -680, Pose.Hold, 1.1f, -400, "🎟️"), Friend("mum", 740, Pose.Clap, .95f, -400)),
                "The ninth wonder: Zarir is swimming in it!", View(Place.Garden, Mood.Evening, 1.4f, Oval(0, -330, 1400, 300, stone, dark), Oval(0, -310, 1280, 240, "#6CC0F0", "#3F9FE6"),
                    Friend("zarir", 0, Pose.Cheer, 1.5f).Wears(Clothes.Bathing).InAHole(180), Friend("🦆", 330, Pose.Stand, .9f, -340), Frog(-440, -190, 280))),
            (View(Place.Garden, Mood.Day, 1.7f, Pic(Pots, 230, 0, 820).Wobbles(5, .2f), Friend("jun", -360, Pose.Beg, 1.25f, -400).Feels(Feeling.Worried), Pic("🍅", 640, -300, 190), Pic("🍅", 780, -310, 170)),
                "It isn't falling. It's only saying hello to the tomatoes.", View(Place.Garden, Mood.Evening, 1.6f,
                    Pic(Pots, 130, 0, 760).Turns(-26, .2f, 1.2f), Friend("jun", -330, Pose.Push, 1.25f, -400).FacingRight().AtIt().Feels(Feeling.Effort), Pic("🍅", 640, -300, 230))),
            (View(Place.Garden, Mood.Evening, 1.6f, Pot(-190, -220, 100, 1.7f), Pot(640, -220, -75, 1.7f), Pot(210, -240, 160, 1.7f), Pic("🌷", 420, -60, 460), Frog(-190, 45, 260), Friend("jun", -660, Pose.Mouth, 1.25f, -400)),
                "Careful! A snail has moved into the ruins.", View(Place.Garden, Mood.Day, 1.8f,
                    Pot(-640, -230, 100, 1.6f), Friend("snail", 60, Pose.Wave, 1.7f, -410), Pot(335, -170, 94, 2.3f), Pic("🌷", 700, -170, 460))),
            (View(Place.Garden, Mood.Day, 1.4f, Pic(Oranges, 330, -90, 680), Friend("bear", -400, Pose.Eat, 1.35f, -400, "🍊")),
                "One more from the bottom … oh dear!", View(Place.Garden, Mood.Evening, 1.4f,
                    Friend("bear", -430, Pose.Hold, 1.3f, -400, "🍊").FacingRight().Feels(Feeling.Surprised),
                    AsOne(Enumerable.Range(0, 9).Select(i => Pic("🍊", 300, 100 - i * 30, 230).Moves(-60 + i * 110, -310 + i % 2 * 90, .2f + i * .06f, .8f).Turns(300, .2f, 1))))),
            (View(Place.Garden, Mood.Day, 1.5f, Tourists(-360, 1.3f), Frog(400, -160, 460), Pic("🕶️", 400, -10, 260)),
                "The frog would like a photo of the tourist, too.", View(Place.Garden, Mood.Evening, 1.5f,
                    Tourists(-360, 1.3f, Pose.Wave), Friend("🐸", 400, Pose.TakeAPhoto, 1.3f, -400))),
        ];
        // Some of them stand in the garden each time.
        static Node There(int what, float x) => what switch
        {
            0 => AsOne(Oval(x, -300, 780, 210, stone, dark), Oval(x, -292, 700, 165, "#6CC0F0", "#3F9FE6"), Frog(x, -140, 330)),
            1 => AsOne(Pic(Pots, x, 20, 820), Pic("🍅", x + 270, -310, 180), Pic("🍅", x - 230, -320, 150)),
            2 => AsOne(Pot(x - 210, -240, 100, 1.3f), Pot(x + 210, -240, -75, 1.3f), Pot(x - 10, -260, 160, 1.3f), Pic("🌷", x + 100, -90, 420)),
            3 => Pic(Oranges, x, -90, 680),
            _ => Friend("panda", x, Pose.TakeAPhoto, 1.35f, -400, wears: "👒"),
        };
        // Read downwards, these make the pairs (1, 0), (3, 4), (0, 1), (2, 3) and (4, 2). Each
        // thing is asked about once and is the wrong one once. A number must not meet itself, or
        // both spots of a page would have the same name.
        int[] asked = [1, 3, 0, 2, 4], others = [0, 4, 1, 3, 2];
        // The questions follow the order of asked, but After gets the sentences in the order of
        // words, from 0 to 4.
        return AskOnPages(Place.Garden, "grandpa", [.. asked.Zip(others).Select((pair, n) =>
        {
            // The right spot is on the left for n = 0, 2 and 4 and on the right for n = 1 and 3;
            // the wrong one takes the other side through -x.
            var x = n % 2 == 0 ? -430 : 430;
            // The hour changes with the side, and the zoom grows from 1.2 to 1.8 over the five
            // pages, so the same garden looks different each time. Or gets two more spots that are
            // in neither half of the pair: for (1, 0) these are 2 and 3. For the tourist it is
            // only 0, and the neighbour makes up the second.
            return new QuestionPage(words[pair.First].Question, words[pair.First].Text, View(Place.Garden, n % 2 == 0 ? Mood.Day : Mood.Evening, 1.2f + n * .15f,
                Spot(words[pair.Second].Text, -x, -60, 740, 700, There(pair.Second, -x)),
                Spot(words[pair.First].Text, x, -60, 740, 700, There(pair.First, x), pages[pair.First].Next)), pages[pair.First].Said)
                // The tourist isn't alone: a neighbour has come with a flower.
                .Or([.. Enumerable.Range(0, 5).Where(what => what != pair.First && what != pair.Second).Take(pair.First == 4 ? 1 : 2).Select(what => Spot(words[what].Text, 0, -60, 740, 700, There(what, 0))),
                    .. pair.First == 4 ? [Spot("neighbour", 0, -60, 740, 700, Friend("mum", 0, Pose.Hold, 1.2f, -400, "🌻"))] : Array.Empty<Node>()]).CoveredByItsAnswer();
        })]).After([.. words.Zip(pages, (word, page) => (new[] { ("grandpa", word.Sentence) }, page.Told))]);
    }

    /// <summary>
    /// Five stones travel home by ship. The first page shows all five on the cart, the pages with
    /// Bringing each use up one, and the page between them shows the two that are left, the seat
    /// and the screw. If the order of the homes changes, that page and its "Two to go!" must change
    /// too.
    /// </summary>
    public Node V8()
    {
        // Each page with Bringing fills a, b and c once, with one home and two others. They are
        // 370 apart, about as wide as the pictures, so two pieces in one place would cover each
        // other. The carrier stands to the left of them at -330.
        const float a = 40, b = 410, c = 780, shore = -300;
        // Somebody carries a packed stone as large as himself. When its home is found, one sees it from near.
        static Node Bringing(string who, string name, Sprite picture, float x, Node home, params IEnumerable<Node> others) =>
            AsOne([Friend(who, -330, Pose.Carry, who == "mouse" ? 1.05f : .85f, shore, "📦"), .. others, Spot(name, picture, x, -110, 380, _ => home)]);
        // It is almost as large as the right one (370 beside 380), so that size gives nothing
        // away. The name still counts: "pyramids" is wrong for the mouse and right for the fox.
        static Node Away(string name, Sprite picture, float x) => Other(name, picture, x, -110, 370);
        // The ship calls at each of them, and none looks like anybody's home.
        Backdrop[] coasts = [new(Place.Beach), new(Place.Hills), new(Place.Beach), new(Place.Hills, Mood.Evening), new(Place.Beach, Mood.Evening), new(Place.Hills), new(Place.Beach, Mood.Night)];
        // There are seven pages, seven coasts and seven problems, and the same place in each list
        // means the same question. The first and the fifth have no spots, because something is
        // only told there.
        Node[] pages =
        [
            AsOne(Pic("wooden-cart", 430, -110, 700), Pic(Nose, 220, 190, 250), Pic("🧱", 440, 180, 250), Pic(Seat, 660, 190, 250),
                Pic(Block, 330, 360, 210), Pic(Screw, 550, 370, 210), Friend("bear", -130, Pose.Push, 1, shore).AtIt()),
            Bringing("mouse", "stone heads", "🗿", a, View(Place.Island, Mood.Day, 1.5f,
                Pic("🗿", 260, 0, 980), Pic(Nose, -420, 200, 260).Moves(-25, -40, .1f, .6f), Pic("💨", -330, -200, 330).Comes(.9f), Friend("mouse", -640, Pose.Clap, 1.05f, -400)), Away("tower", TheTower, c), Away("pyramids", Pyramid, b)),
            Bringing("jun", "Great Wall", GreatWall, c, View(Place.Mountains, Mood.Day, 1.2f,
                LongWall(), Friend("jun", -200, Pose.Clap, 1.2f, -400), Pic("🧱", -200, 330, 230).Moves(365, -50, .1f, .6f).Grows(.8f, .1f, .6f), Pic("🐌", 365, 110, 200).Comes(.8f)), Away("pyramids", Pyramid, a), Away("stadium", Colosseum, b)),
            Bringing("fox", "pyramids", Pyramid, b, View(Place.Desert, Mood.Evening, 1.3f,
                Pic(Pyramid, 260, -170, 1050), Friend("fox", -560, Pose.Clap, 1.15f, -400), Pic(Block, -560, 330, 260).Moves(260, 350, .1f, .6f).Grows(.5f, .1f, .6f), Frog(260, 460, 150).Comes(.8f)), Away("Great Wall", GreatWall, a), Away("stone heads", "🗿", c)),
            AsOne(Friend("fox", 60, Pose.Head, 1.1f, shore).Feels(Feeling.Worried), Pic(Seat, 420, -100, 420), Pic(Screw, 780, -140, 330), Frog(330, 165, 230)),
            Bringing("rabbit", "stadium", Colosseum, b, OnTheSand(Mood.Day,
                Pic(Seat, -170, 260, 300).Moves(250, -230, .1f, .6f).Grows(1.3f, .1f, .6f), Friend("rabbit", -170, Pose.Clap, 1.1f, -400), Frog(180, 30, 250).Comes(.8f)), Away("pyramids", Pyramid, a), Away("tower", TheTower, c)),
            Bringing("pip", "tower", TheTower, a, View(Place.Street, Mood.Night, 1.3f,
                Stretched(TheTower, 230, 130, 860, 1400).Floating(), Pic(Screw, -480, 260, 260).Moves(230, 10, .1f, .6f).Turns(720, .7f, .8f), Friend("pip", -480, Pose.Clap, 1.2f, -400), Frog(230, 180, 190).Comes(1.2f)), Away("stadium", Colosseum, b), Away("Great Wall", GreatWall, c)),
        ];
        // A piece counts as a card if it has a child "right"; the others are only looked at. Only
        // the direct children of a page are searched, so a spot wrapped in another AsOne would be
        // missed. Cards and cardTransList both come from this array, which keeps them in the same
        // order.
        var spots = pages.SelectMany(page => page.Children.Where(piece => piece.Child("right") is not null)).ToArray();
        // While the ship has fewer than five hits, a mistake adds damage; with five, the next one
        // sinks it. The answer "next" has to be spelled like Told in C12_L13_V8: it makes the part
        // play the line and then show the buttons. With any other spelling Next would do nothing,
        // and those pages have no spot that could lead on.
        var part = new C12_L13_V8
        {
            wrongMaxCount = 5,
            cards = [.. spots.Select(spot => new Card { _identifier = spot.Name })],
            cardTransList = spots,
            problems =
            [
                "owl".Asks("We're taking five stones back to their homes. Careful!", "next"),
                "mouse".Asks("This one has a nose as long as my arm.", "stone heads"),
                "jun".Asks("This one came down from a very, very long wall.", "Great Wall"),
                "fox".Asks("This one is the smallest of two million.", "pyramids"),
                "fox worried".Asks("The ship is still low in the water. Two to go!", "next"),
                "rabbit".Asks("On this one somebody ate olives and watched a show.", "stadium"),
                "pip".Asks("And this isn't a stone at all. It's a red screw!", "tower"),
            ],
        };
        // The ship comes as several nodes. The second is moved here, before all of them are spread
        // into the scene.
        Node[] ship = Ships.Ship("🪨");
        // It lies in the water.
        ship[1].Position = new(-720, -110);
        // The order is from back to front: coast, ship, wave, pages. The wave comes after the ship
        // to cover its lower part, and the pages come last so that nothing lies over their spots.
        return On(Place.Sea, Scene(part, [new Approach { Enough = 0 }, WithEachQuestion(coasts.Select(coast => Landscape(coast, 1.2f, 0, 100))), .. ship, Flat("wave", 0, -450, 1960, 240, "#3F9FE6", 0), Named("Btn", WithEachQuestion(pages))]));
    }

    /// <summary>
    /// A word is missing in each of ten sentences. The brackets mark it, and the text behind the
    /// sentence lists three wrong words with commas between them.
    /// </summary>
    public Node V9()
    {
        // The ground is higher here than the -400 used in most views above. Who and Large both
        // reckon from it, so people and things stay on one level when it changes.
        const float feet = -265;
        // The first list is seen while the gap is open, the rest once it is filled. What stays has
        // to be named in both: the pyramid is there twice, while the camel alone gives way to the
        // panda riding it.
        static Node There(Place place, float zoom, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Stop(new(place), zoom, waits, happens);
        static Node Who(string who, float x, Pose pose, float size = 1.1f, Sprite? holds = null) => Friend(who, x, pose, size, feet, holds);
        // Things are placed by their middle. Half the size would put the lower edge exactly on the
        // ground; .46 lets it sink in a little, about 30 for a size of 740.
        static Node Large(Sprite thing, float x, float size) => Pic(thing, x, feet + size * .46f, size).Floating();
        var part = new C12_L13_V9();
        var scene = part.GapsAmong(Place.Museum,
        [
            ("How [old] is it? Only a week old!", "big, high, heavy", There(Place.Garden, 1.5f, [Pic(Step, 60, -110, 900)], Pic(Step, 60, -110, 900), Pic("🏷️", 330, -130, 300), Frog(60, 120, 300))),
            ("It [might] be five thousand years old.", "has, does, is", There(Place.Garden, 1.3f, [Who("fox", -60, Pose.Think, 1.2f)], Pic(Step, 0, -170, 560), Friend("fox", 0, Pose.Sit, .95f, -125, wears: "👑").Meant())),
            ("Is there a room behind it? Nobody knows for [sure].", "lunch, fun, tea", There(Place.Desert, 1.4f, [Large(StoneDoor, 60, 740)], Large(StoneDoor, 60, 740), Who("owl", -560, Pose.Shrug), Pic("👀", 60, 190, 200))),
            ("What a [wonder]! It never ends.", "tower, pyramid, tourist", There(Place.Mountains, 1.2f, [LongWall()], LongWall(), Friend("mei", -200, Pose.SitOnTheGround, 1.2f, feet).Feels(Feeling.Tired), OnTheParapet())),
            ("The camel is waiting beside the [pyramid].", "tower, hut, bridge", There(Place.Desert, 1.2f, [Large(Pyramid, 300, 740), Friend("🐪", -420, Pose.Stand, 1.2f, feet)], Large(Pyramid, 300, 740), Friend("panda", -420, Pose.RideAHorse, 1.05f, feet, "🐪"), Frog(300, 420, 170))),
            ("From the top of the [tower] we could see the sea.", "pyramid, bridge, tree", There(Place.Beach, 1.2f, [Large(TheTower, 60, 760)], Large(TheTower, 60, 760), Frog(60, 160, 220), Pic("binoculars", 60, 190, 130), Who("pip", -480, Pose.PointUp))),
            ("A cat is sleeping in the old [ruins].", "pyramid, tower, boat", There(Place.Hills, 1.5f, [Large(Ruins, 60, 740), Friend("🐈", 60, Pose.Sleep, 1.1f, feet)], Large(Ruins, 60, 740), Friend("🐈", 60, Pose.Sleep, 1.1f, feet), Pic("💤", 330, 160, 200))),
            ("The [tourist] has lost his bus, but not his camera.", "driver, doctor, baker", There(Place.Street, 1.2f, [Friend("panda", -60, Pose.Shrug, 1.2f, feet, wears: "👒"), Pic("📷", -60, -70, 180)],
                Friend("panda", -360, Pose.TakeAPhoto, 1.15f, feet, wears: "👒"), Pic("🚌", 330, -40, 520).Moves(1300, -40, 1.6f, 1.4f), Frog(330, 250, 200).Moves(1300, 250, 1.6f, 1.4f))),
            ("It has stood here for five hundred [years].", "metres, minutes, tourists", There(Place.Island, 1.3f, [Large("🗿", 60, 740)], Large("🗿", 60, 660), Pic("🎂", 80, 400, 200), Frog(-330, -150, 260))),
            ("[Who] has dug this pond?", "When, Where, Why",
                There(Place.Garden, 1.4f, [Oval(0, -230, 1200, 200, "#6CC0F0", "#3F9FE6"), Frog(0, -60, 330)], Oval(0, -230, 1200, 200, "#6CC0F0", "#3F9FE6"),
                    Friend("bear", 0, Pose.Cheer, 1.15f, feet).InAHole(150), Frog(0, 275, 170))),
        ]);
        // Otherwise the sentence would be heard before the child has read it. This has to come
        // after GapsAmong, which gives the part its problems.
        foreach (var question in part.problems) question._questionAudio = null;
        // The four in the pond stand at x = -200, 120, 440 and 760. The hat goes to i = 1, so the
        // panda has to stay second in the list.
        return WithCounter(scene, part, Grows.House).Ends("grandpa", "Mind the wonder! It's wet.")
            .Farewell(([("panda happy", "Smile, everybody! Wait … who's taking the photo?")],
                View(Place.Garden, Mood.Evening, 1.2f, [Oval(130, -330, 1500, 260, stone, dark), Oval(130, -315, 1380, 200, "#6CC0F0", "#3F9FE6"),
                    .. new[] { ("grandpa", Pose.Laugh), ("panda", Pose.Wave), ("bear", Pose.Cheer), ("fox", Pose.Wave) }.Select((who, i) => Friend(who.Item1, -200 + i * 320, who.Item2, 1.2f, wears: i == 1 ? "👒" : null).InAHole(130)),
                    Friend("🐸", -650, Pose.TakeAPhoto, 1.35f, -410).FacingRight()])));
    }
}
