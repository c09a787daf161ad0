/*
 * Builds the closing quiz of a lesson on animals and what covers them, in which a mouse collects a
 * peacock's tail. V9 writes ten question pages, each with the answer as a named spot and something
 * else to choose, and gives them to AskOnPages. It then adds a fan of ten feathers, made by
 * Feather and tied to the count of answers, with the mouse in front. WithCounter finally joins the
 * quiz to a last page, where the same fan returns in full at a larger size.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mouse wants to be a peacock, too. Each right answer gives her a feather.
public sealed partial class C9_L02
{
    /// <summary>
    /// The pivot is the middle of the lower edge, so the feathers turn around their feet and open
    /// as a fan. Angles run from (4.5 - 0) * 18 = 81 down to -81 in steps of 18; 4.5 is the middle
    /// of the indexes 0 to 9, so another number of feathers needs another middle. Everything else
    /// scales with size: at 270 the feather is 97.2 wide and its eye 67.5.
    /// </summary>
    static Node Feather(int i, float size) => new($"feather {i}")
    {
        Pivot = new(.5f, 0),
        Size = new(size * .36f, size),
        Angle = (4.5f - i) * 18,
        With = { Oval(0, 0, size * .36f, size, i % 2 == 0 ? "#58EA8E" : "#35D37C", "#1FA565"), Pic(Eye, 0, size * .34f, size * .25f) },
    };

    // What each question leaves to choose from besides its answer.
    static Node Other(string name, Sprite picture, float x, float y = -230, float size = 330) => Spot(name, picture, x, y, size, it => it);

    public Node V9()
    {
        // These four stand on their pages from the start and are replaced after the right answer.
        // They are kept in variables because Instead must point at the very node on the page. Each
        // belongs to one page only, and most successors keep its place and scale, so that the
        // change looks like a new pose.
        Node king = Friend("dad", 600, Pose.Beg, .95f, -430), cold = Friend("fox", 620, Pose.Shrug, 1.15f, -430), empty = Friend("owl", 650, Pose.Beckon, 1.15f, -430), nose = Friend("fox", 600, Pose.Think, 1.3f, -430);
        // Used both for the spot and for the key in the open door, so the two have the same
        // colour. The silver crown repeats this shade.
        Sprite silverKey = Dyed("🔑", "#B9C6DA");
        // The second argument of each question must equal the name of a Spot on its page. In Moves
        // the last two numbers are start and length, which lets steps be chained: the frog's first
        // jump ends at .1 + .4 = .5, when the second begins, and he rests on Owl from .8 to 1. The
        // silver key arrives at .5, leaves at .6, and the open door comes at .7. Change one time
        // and its neighbours must follow.
        var quiz = AskOnPages(Place.Park, "owl",
            new("He shows a hundred eyes, but he sees with two.", "peacock", Page(Place.Park,
                Other("swan", "🦢", -330, -210, 380),
                Spot("peacock", 380, -30, 640, 740, Pic(Peacock, 380, -50, 740),
                    Pic(Peacock, 380, -50, 740).Grows(1.2f, .1f, .4f).Wobbles(6, .6f).Wobbles(6, 1.2f), Pic("✨", 60, 300, 200).Floating().Comes(.5f), Pic("✨", 760, 260, 170).Floating().Comes(.8f)))),
            new("He's as green as his tree. Where is he?", "chameleon", View(new(Place.Jungle), 1.3f, 0, 60,
                Other("monkey", "🐒", -330, -200, 380),
                Pic("scenery/linden", 480, 40, 1150).Floating(),
                Spot("chameleon", 400, 130, 560, 400, Pic("chameleon", 400, 130, 560).Floating(),
                    Pic("chameleon gasps", 400, 130, 560).Floating().Leaves(.5f),
                    Pic(Dyed("chameleon", "#FF5C7A"), 400, 130, 620).Floating().Appears(.5f).Wobbles(5, .6f))), "Found! Now he's pink."),
            new("Who has long, soft fur?", "fur", View(new(Place.LivingRoom), 1.3f, 0, 60,
                Other("fish", "goldfish-bowl", -310, -220, 330),
                Spot("fur", 380, -110, 760, 560, Pic("cat stands", 380, -130, 780),
                    Pic("cat sleeps", 380, 0, 900).Floating(),
                    Friend("mouse", 500, Pose.Sleep, .8f, -165).Comes(.3f), Pic("💕", 700, 230, 190).Comes(.7f)))),
            new("Who is wearing wet, shiny scales?", "fish scales", View(new(Place.River), 1.2f, 0, 60,
                Spot("bear", -290, -120, 330, 560, Friend("bear", -290, Pose.Fish, 1.05f)),
                Spot("fish scales", 420, -130, 640, 480, Pic(SilverFish, 420, -130, 640),
                    Pic(SilverFish, 420, -130, 640).Moves(420, 60, .1f, .5f).Turns(-30, .1f, .5f), Oval(420, -290, 620, 110, "#6CC9F3", "#3F9FE2").Comes(.1f), Pic("💦", 200, -210, 200).Comes(.2f), Pic("💦", 660, -210, 200).Mirrored().Comes(.2f)))),
            new("The king wants his golden crown.", "golden", View(new(Place.Castle), 1.2f, 0, 60,
                king,
                Other("silver crown", Dyed("👑", "#B9C6DA"), -370, -250, 320),
                Spot("golden", "👑", 60, -250, 340, it => it.Leaves(.1f),
                    new Instead { of = king },
                    Friend("dad", 600, Pose.Cheer, .95f, -430, wears: "king's crown").Feels(Feeling.Proud),
                    Pic("✨", 380, 260, 240).Comes(.3f)))),
            new("The silver key opens the door.", "silver", View(new(Place.Cave), 1.3f, 0, 60,
                Stretched("scenery/door", 580, -20, 480, 820),
                Other("golden key", "🔑", -370, -200, 330),
                Spot("silver", silverKey, 60, -200, 340, it => it.Moves(440, -60, .1f, .4f).Leaves(.6f),
                    AsOne(Box(580, -20, 440, 780, 10, "#3B2F55"), Friend("🐉", 580, Pose.Wave, 1.1f, -400), Pic(silverKey, 330, 60, 330).Floating().Turned(20), Pic("✨", 200, 230, 170).Floating()).Comes(.7f)))),
            new("Fox wants the cape with a pattern.", "pattern", View(new(Place.Shop), 1.2f, 0, 60,
                cold,
                Other("plain", "cape", -350, -130, 380),
                Spot("pattern", Pattern, 60, -130, 380, it => it.Leaves(.1f),
                    new Instead { of = cold },
                    AsOne(Pic(Pattern, 380, -130, 560).Floating().Turned(-20), Friend("fox", 560, Pose.Fly, 1.05f, -330).Feels(Feeling.Proud)).Moves(0, -50, .3f, .6f)))),
            new("This cat wears stripes and loves to swim.", "tiger", Page(Place.Beach,
                Other("cat", "🐈", -330, -220, 340),
                Spot("tiger", 400, -110, 620, 560, Pic("🐅", 400, -120, 680),
                    Pic("tiger laughs", 400, -60, 680).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
                    Pic("rubber-duck", 330, 160, 200).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
                    Flat("sea", 0, -470, 1960, 330, "#5CC4F0", 0)))),
            new("He's green and wet. Nobody can hold him!", "frog", View(new(Place.Garden, Mood.Rain), 1.2f, 0, 60,
                empty,
                Other("hedgehog", "🦔", -350, -250, 320),
                Spot("frog", "🐸", 90, -230, 360, him => him.Leaves(.1f),
                    new Instead { of = empty },
                    Friend("owl", 650, Pose.Cheer, 1.15f, -430).Feels(Feeling.Surprised),
                    Pic("🐸", 90, -230, 360).Floating().Moves(330, 330, .1f, .4f).Moves(650, 250, .5f, .3f).Moves(150, 360, 1, .3f).Moves(-350, 20, 1.3f, .3f)))),
            new("She has red wings with black spots.", "ladybird", View(new(Place.Meadow), 1.5f, 0, 60,
                nose,
                Other("bee", "🐝", -350, 60, 330),
                Spot("ladybird", "🐞", 90, -190, 340, her => her.Leaves(.1f),
                    new Instead { of = nose },
                    Friend("fox", 600, Pose.Stand, 1.3f, -430).Feels(Feeling.Surprised),
                    Pic("🐞", 90, -190, 270).Floating().Moves(330, 330, .1f, .4f).Moves(600, 260, .6f, .4f)))));
        // Feather i is tied to answer i + 1, so the first comes with one right answer and the last
        // with ten. Ten feathers match the ten questions above; with fewer questions the tail
        // would stay incomplete.
        quiz.Add(Group("tail", -790, -330, 0, 0, Enumerable.Range(0, 10).Select(i => Feather(i, 270).With(answer: i + 1))));
        // Added after the tail, so Mouse stands in front of it, at the same x of -790. Her 0 lies
        // below the first feather's 1: she is there before anything is won.
        quiz.Add(Friend("mouse", -790, Pose.Stand, .5f, -390).With(0));
        // Here the feathers carry no answer number, so the tail appears whole. It wobbles as one
        // group around its own centre, behind Mouse, who comes after it in the list.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            Page(Place.Theatre,
                new Confetti(),
                Group("tail", 0, -230, 0, 0, Enumerable.Range(0, 10).Select(i => Feather(i, 640))).Wobbles(4, .8f).Wobbles(4, 2),
                Friend("mouse", 0, Pose.Cheer, 1.2f).Feels(Feeling.Proud),
                Pic(Peacock, -720, -150, 420),
                Friend("owl", 740, Pose.Clap, .95f))).Ends("mouse", "Ten feathers! Now I'm a peacock, too!");
    }
}
