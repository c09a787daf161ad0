/*
 * Builds a search game in which a question names one thing and the child touches it in a picture.
 * V6 lists the pages, and each of the six scene methods returns one picture whose Spot pieces are
 * the things that can be touched. V6 then collects those spots into part.itemsList and the spoken
 * lines into part.problems, and the two must keep the same order. A Spot's name is what ties a
 * picture to its question, so it has to equal the page's answer word.
 */
namespace Kestova.Camps;

// Fox's desk is empty: everybody has taken something, and nobody writes with it.
public sealed partial class C1_L18
{
    public Node V6()
    {
        // The first page is only an introduction with an empty answer, which is why it is left out
        // wherever answers are collected.
        var part = new C1_L18_V6 { isTutorial = true };
        QuestionPage[] pages =
        [
            new("<by=fox>This is my desk. Where are my things?", "", InClass(Mood.Day, 1.3f, 200, 60,
                Friend("fox", 60, Pose.Head, 1.6f, -620).Feels(Feeling.Surprised).Looks(0, 8),
                Desk(-190, 200),
                Friend("🐁", -560, Pose.Shrug, 1.2f, -300))),
            new("Where is the ruler?", "ruler", Seesaw(), "Wheee! My ruler!"),
            new("I cut with them. Where are the scissors?", "scissors", TheHedge(), "Snip, snip! My scissors!"),
            new("Touch the pencil.", "pencil", TheSnowman(), "That's my pencil!"),
            new("It's blue. Where is the pen?", "pen", TheStraw(), "That's my pen, Bear!"),
            new("I draw with it. Where is the crayon?", "crayon", TheCandle(), "Wow! My crayon!"),
            new("Touch the book.", "book", TheRoof(), "Wow! A dinosaur in my book!"),
        ];
        // First throws if a picture has no Spot with the answer's name, so renaming a Spot means
        // changing the word in the page as well.
        Node[] answers = [.. pages[1..].Select(page => page.Spots.First(spot => spot.Name == page.Answer))];
        // Union keeps the order of first appearance and drops repeats, so the six right spots get
        // numbers 0 to 5 in question order and the wrong ones follow from 6. The number given to
        // ClickItem is the item's own index in this list.
        part.itemsList = [.. answers.Union(pages.SelectMany(page => page.Spots)).Select((item, i) => item.Calls(part.ClickItem, i))];
        // Problem 0 is the introduction, so the question about item 0, the ruler, is problem 1,
        // and so on up to problem 6 for the book.
        part.problems = [Ask(pages[0].Line), .. pages[1..].Select(page => Ask(page.Line).Reply(page.Reply!, "fox"))];
        // The sign is made and stored while the arguments are worked out, so part.wrongSign is set
        // before Scene runs.
        return On(Place.Classroom, Scene(part, new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill(), part.wrongSign = WrongSign(170)));
    }

    /// <summary>Something of Fox's that sticks in the ground, with somebody on it.</summary>
    static Node Perch(string thing, Sprite picture, float x, float turn, string who) =>
        Spot(thing, x, -200, 240, 440, AsOne(Friend(who, x, Pose.Sit, .7f, -30).Floating(), Pic(picture, x, -220, 400).Turned(turn)));

    static Node Seesaw()
    {
        const float x = -430;
        // A new ruler comes from each call, because the resting picture and the tilting one need
        // separate nodes.
        static Node Ruler() => Pic(TheRuler, x, -190, 620).Turned(57).Floating();
        var ball = Pic("⚽", x, -360, 230);
        // The times interlock: the elephant starts at .1 and falls for .3, the ruler tips at .4,
        // and the snail flies off at .45. Change one and the others must follow. The ball is drawn
        // first, so the ruler lies over it.
        return View(Place.Playground, 1.3f, 0, 60,
            Perch("pencil", Pencil, 250, 45, "🐦"),
            Perch("crayon", TheCrayon, 720, 45, "🐛"),
            ball,
            Spot("ruler", x, -180, 620, 420,
                AsOne(Ruler(), Friend("🐌", x - 210, Pose.Stand, .9f, -195)),
                // Somebody heavy has come.
                Ruler().Turns(33, .4f, .15f),
                Friend("🐌", x - 210, Pose.Cheer, .9f, -195).Moves(x - 330, 120, .45f, .5f),
                Friend("🐘", x + 190, Pose.Cheer, 1, 700).Floating().Moves(x + 190, -190, .1f, .3f)));
    }

    static Node TheHedge() => View(Place.Garden, Mood.Evening, 1.3f, 0, 60,
        Spot("bag", -700, -230, 340, 440, AsOne(Friend("🐈", -700, Pose.Sit, .9f, -130).Floating(), Pic("🎒", -700, -270, 380))),
        Perch("pen", Pen, -330, 45, "🐞"),
        Spot("scissors", 560, -130, 560, 520,
            AsOne(Near("bush", 560, -230, 780), Friend("rabbit", 90, Pose.Think, 1.1f, -430), Pic(Scissors, 560, 50, 380)),
            Friend("rabbit", 90, Pose.Cheer, 1.1f, -430).Feels(Feeling.Laughs),
            Pic("💚", 560, -120, 700),
            Pic(Scissors, 210, 250, 330).Wobbles(20, .1f).Wobbles(20, .7f),
            Drifting("🍃", 400, 330, 130), Drifting("🍃", 780, 300, 110)));

    static Node TheSnowman()
    {
        const float x = -330;
        // The resting pencil, the flying pencil and the carrot share this place and slant, so the
        // carrot ends up exactly where the pencil was.
        static Node Nose(Sprite thing) => Pic(thing, x - 210, 50, 340).Turned(-45);
        // The pencil leaves at .5 and flies for .4, so the carrot comes at .9, just as the nose is
        // gone.
        return View(Place.Snow, 1.3f, 0, 60,
            Friend("rabbit", 520, Pose.Beg, 1.2f, -430).Looks(-8),
            Oval(x, -250, 560, 440, "#FFFFFF", "#9DBFE8"), Oval(x, 70, 380, 350, "#FFFFFF", "#B4D0F0"),
            Oval(x - 70, 130, 40, 50, "#2B2F48"), Oval(x + 60, 130, 40, 50, "#2B2F48"), Oval(x, -170, 40, 40, "#2B2F48"), Oval(x, -270, 40, 40, "#2B2F48"),
            Stroke("M -60 0 Q 10 60 80 0", 14, "#2B2F48").At(x + 10, -20),
            Pic("🎩", x + 10, 300, 300),
            Spot("pen", x + 330, -60, 260, 260, Pic(Pen, x + 320, -60, 340)),
            Spot("ruler", x - 370, -190, 300, 260, Pic(TheRuler, x - 330, -210, 380).Turned(-10)),
            Spot("pencil", x - 210, 50, 330, 150, Nose(Pencil),
                Nose(Pencil).Moves(-900, 260, .5f, .4f), Nose("🥕").Comes(.9f), Pic("💨", x - 400, 70, 260).Mirrored().Comes(.5f).Leaves(1.2f)));
    }

    static Node TheStraw()
    {
        static Node Bear(Pose pose) => Friend("bear", -260, pose, 1.6f, -560);
        // The bear belongs to the pen's Spot because his face changes with the answer, though the
        // touch area, 300 wide around -640, ends at -490 and leaves out his middle at -260. The
        // milk comes after the pen and covers its lower end, and the desk comes later still and
        // stands before the bear.
        return View(Place.Restaurant, Mood.Evening, 1.4f, 200, 60,
            Spot("pen", -640, 0, 300, 520,
                AsOne(Bear(Pose.Stand).Looks(-8), Pic(Pen, -600, 100, 380), Pic("glass of milk", -670, -120, 420)),
                Bear(Pose.Shrug).Feels(Feeling.Surprised).OnFace(Pic($"{Moustache}/#3D8BFF", 0, 0, 0), .27f, .45f),
                Pic(Pen, -600, 100, 380), Pic("glass of milk", -670, -120, 420).Lit("#7DB6FF")),
            Desk(-290, 120),
            Spot("pencil", 260, -130, 320, 400, AsOne(Pic(Pencil, 310, 20, 380), Pic("🍎", 250, -150, 300))),
            Spot("scissors", 710, -130, 320, 400, AsOne(Pic("🍕", 710, -190, 320), Pic(Scissors, 710, 0, 320))));
    }

    static Node TheCandle()
    {
        const float x = 80;
        static Node Crayon() => AsOne(Pic(TheCrayon, x, 230, 330).Turned(-135), Pic("🔥", x, 400, 110).Shining());
        // Order makes the depth here: light, then crayon, then cake over the crayon's foot. The
        // second Crayon() stands after the rainbow, so the candle stays in front when the arc
        // appears at .3.
        return View(Place.Party, Mood.Night, 1.3f, 0, 60,
            Pic("soft light", x, 160, 1500),
            Spot("crayon", x, 220, 200, 380, Crayon(),
                AsOne(Pic("🌈", -325, 0, 780), Pic("🌈", 325, 0, 780).Mirrored()).At(80, 120).Comes(.3f), Crayon()),
            Pic("🎂", x, -130, 600),
            Friend("pip", -370, Pose.Clap, 1.4f, -460).Looks(8, 4),
            Desk(-340, 110),
            Spot("ruler", -725, -150, 300, 330, Pic(TheRuler, -730, -180, 400)),
            Spot("scissors", 640, -170, 300, 330, Pic(Scissors, 640, -190, 330)));
    }

    static Node TheRoof()
    {
        const float x = 640;
        static Node Pip(Pose pose) => Friend("pip", x, pose, 1.4f, -440);
        // The touch area covers the book on Pip's head and not Pip himself, who is drawn by the
        // same Spot so that his pose can change with the answer.
        return View(Place.Street, Mood.Rain, 1.3f, 0, 60,
            Spot("bag", -520, -260, 380, 360, AsOne(Friend("🐁", -520, Pose.Wave, 1, -160).Floating(), Pic("🎒", -520, -290, 360))),
            Perch("pencil", Pencil, -60, 45, "🐦"),
            Spot("book", x, 200, 460, 300, AsOne(Pip(Pose.Head), Pic("📗", x, 240, 430).Turned(90)),
                Friend("🦕", x - 400, Pose.Stand, 1.6f, -440).FacingRight().Feels(Feeling.Happy), Pip(Pose.Cheer),
                Pic("📗", 470, -320, 300)));
    }
}
