/*
 * Builds the last activity, V9: ten questions answered inside pictures, with a chameleon at the
 * side whose tail gains feathers, and a closing page with the full tail. Feather makes one feather
 * of the fan and serves the small tail, the closing page and a joke in V4. The number ten ties
 * everything together: questions, feathers in both tails and the closing words must agree. Most
 * pictures change after the right choice, which is done by naming a node in Instead and listing
 * what comes in its place.
 */
namespace Kestova.Camps;

// The chameleon wants to be seen like a peacock. Each right answer gives him a feather.
public sealed partial class C9_L02
{
    /// <summary>
    /// The pivot is at the foot, so ten feathers put on one point open like a fan. The angle runs
    /// from 81 for i = 0 down to -81 for i = 9, in steps of 18, evenly to both sides of upright. An
    /// eleventh would get -99 and point below the ground.
    /// </summary>
    static Node Feather(int i, float size) => new($"feather {i}")
    {
        Pivot = new(.5f, 0),
        Size = new(size * .36f, size),
        Angle = (4.5f - i) * 18,
        With = { Oval(0, 0, size * .36f, size, i % 2 == 0 ? "#58EA8E" : "#35D37C", "#1FA565"), Pic(Eye, 0, size * .34f, size * .25f) },
    };

    public Node V9()
    {
        // He stands at the left, and two to choose from beside her. Now the one is right, now the other.
        const float left = -260, right = 470;
        // The plain cape and the right one share this blue, so colour alone doesn't give the
        // answer away and only the pattern decides.
        const string blue = "#4F9BF0";
        // These are made beforehand because each is needed twice: as a piece of its view and as
        // the node that an Instead refers to. Both must be the same instance. Written out a second
        // time in place, Instead would point to a node that isn't in the picture, and the old
        // figure would stay beside the new one.
        Node cold = Friend("grandma", right, Pose.Shoulders, .95f, -430), fishes = Friend("bear", left, Pose.Stand, 1.15f, -400), king = Friend("dad", 760, Pose.Beg, .95f, -430),
            goldenKey = Other("golden key", "🔑", -330, -190, 400), bare = Friend("fox", 760, Pose.Shrug, 1.2f, -430), wet = Friend("owl", 690, Pose.Shelter, 1.05f, -430);
        // The silver key is both the choice that moves to the door and what the dragon holds
        // behind it, so one sprite keeps the two alike.
        Sprite silverKey = Dyed("🔑", "#B9C6DA"), silverCrown = Dyed("👑", "#B9C6DA");
        // What is offered in the picture and what Or adds come to four for each question: mostly
        // two and two, for the chameleon three and one. The chameleon has to stay the second
        // question, because the group "him" below has its empty child in second place: a tail for
        // the first question, nobody for the second, a tail again from the third on.
        var quiz = AskOnPages(Place.Park, "owl",
            new QuestionPage("His tail has a hundred eyes.", "peacock", View(Place.Park, Mood.Evening, 1.3f, 0, 60,
                Spot("peacock", left, -60, 620, 680, Pic(Peacock, left, -60, 740),
                    Pic("peacock laughs", left, -90, 900).Wobbles(6, .4f).Wobbles(6, 1), Pic("✨", -600, 330, 200).Comes(.5f), Pic("✨", 130, 330, 170).Comes(.8f)),
                Other("swan", "🦢", right, Standing(620), 620))).Or("🦜", "🐓"),
            new QuestionPage("He's green, and his eyes look two ways at once.", "chameleon", View(Place.Jungle, 1.3f, 0, 60,
                Other("frog", "🐸", -400, Standing(460), 460),
                Other("turtle", "🐢", 20, Standing(400), 400),
                Spot("chameleon", TheChameleon, right, Standing(460), 460)), "Found him! Now he's a rainbow.").Or("🐊").Then(View(Place.Jungle, 1.3f, 0, 60,
                    Pic("scenery/linden", 0, 40, 1250),
                    Pic("chameleon gasps", 0, 130, 600).Leaves(.5f),
                    AsOne(Pic("chameleon laughs", 0, 130, 760), Pic(AllColours, 0, 130, 760)).Appears(.5f))),
            new QuestionPage("Grandma is cold. Whose soft fur can help?", "fur", View(Place.Snow, Mood.Snow, 1.4f, 0, 60,
                Spot("fur", left, -170, 420, 420, Pic("🐈", left, -200, 460),
                    new Instead { of = cold },
                    Friend("grandma", right, Pose.Cheer, .95f, -430).Feels(Feeling.Happy),
                    // What a hat!
                    Pic("cat sleeps", left, -200, 500).Floating().Moves(right, 290, .1f, .5f)),
                Other("fish", "goldfish-bowl", 90, -260, 340),
                cold)).Or("🐸", "🐢"),
            new QuestionPage("Who has wet, shiny scales?", "fish scales", View(Place.River, Mood.Evening, 1.3f, 0, 60,
                Spot("bear", left, -120, 330, 560, fishes),
                Spot("fish scales", right, -130, 640, 480, Pic(LooksOut, right, Standing(640), 640),
                    new Instead { of = fishes },
                    Pic(SilverFish, right, -130, 800).Floating().Moves(right, 60, .1f, .5f).Turns(-20, .1f, .5f),
                        Pic("💦", 180, -230, 240).Mirrored().Comes(.3f), Pic("💦", 760, -230, 240).Comes(.3f),
                    Friend("bear", left, Pose.Fall, 1.1f, -400)))).Or("🦆", "🦔"),
            new QuestionPage("The king wants his golden crown.", "golden", View(Place.Castle, 1.2f, 0, 60,
                king,
                Other("silver crown", silverCrown, 160, -230, 400),
                Spot("golden", "👑", -330, -230, 400, it => it.Leaves(.1f),
                    new Instead { of = king },
                    Friend("dad", 700, Pose.Cheer, .95f, -430, wears: "king's crown").Feels(Feeling.Proud),
                    Pic("✨", 420, 260, 240).Comes(.3f)))).Or(Dyed("👑", "#E5484D"), Dyed("👑", "#4F9BF0")),
            new QuestionPage("The silver key opens the door.", "silver", View(Place.Cave, 1.3f, 0, 60,
                Stretched("scenery/door", 610, -20, 480, 820),
                goldenKey,
                // Whoever lives there wants to have the key back.
                Spot("silver", silverKey, 120, -190, 400, it => it.Moves(470, -60, .1f, .4f).Leaves(.5f),
                    new Instead { of = goldenKey },
                    AsOne(Box(610, -20, 440, 780, 10, "#3B2F55"), Friend("🐉", 640, Pose.Hold, 1.2f, -400, silverKey)).Comes(.5f)))).Or(Dyed("🔑", "#E5484D"), Dyed("🔑", "#4DB467")),
            new QuestionPage("Fox wants something blue with a pattern.", "pattern", View(Place.Shop, Mood.Evening, 1.2f, 0, 60,
                bare,
                Other("plain", Dyed("cape", blue), -340, -130, 440),
                Spot("pattern", Dyed(Pattern, blue), 170, -130, 440, it => it.Leaves(.1f),
                    new Instead { of = bare },
                    AsOne(Pic(Dyed(Pattern, blue), 400, -130, 620).Floating().Turned(-20), Friend("fox", 590, Pose.Fly, 1.15f, -380).Feels(Feeling.Proud)).Moves(0, -30, .3f, .6f)))).Or("cape", Dyed(Pattern, "#E5484D")),
            new QuestionPage("This cat has stripes, not spots.", "tiger", View(Place.Beach, Mood.Evening, 1.3f, 0, 60,
                Other("leopard", "🐆", right, Standing(600), 600),
                Spot("tiger", left, -110, 620, 560, Pic("🐅", left, Standing(600), 600),
                    Pic("tiger laughs", left, -40, 800).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
                    Pic("rubber-duck", left - 20, 250, 220).Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
                    Near("swell", left, -400, 1000)))).Or("🐾🦁", "🦓"),
            new QuestionPage("He's green, and he jumps for joy.", "frog", View(Place.Garden, 1.3f, 0, 60,
                wet,
                Spot("frog", "🐸", -330, Standing(480), 480, him => him.Leaves(.1f),
                    new Instead { of = wet },
                    // Up there one sees the whole garden.
                    Friend("owl", 690, Pose.Shelter, 1.05f, -430).Feels(Feeling.Surprised),
                    Pic("🐸", -330, Standing(480), 250).Moves(100, 330, .1f, .4f).Moves(575, 265, .5f, .3f)),
                Other("turtle", "🐢", 170, Standing(460), 460))).Or("🐊", "🐥"),
            new QuestionPage("She has red wings with black spots.", "ladybird", View(Place.Meadow, 1.6f, 0, 60,
                Other("bee", "🐝", left, -20, 560),
                Spot("ladybird", right, -120, 600, 500, Pic("🐞", right, Standing(600), 600),
                    // All aboard!
                    AsOne(Friend("pip", right + 90, Pose.Cheer, .8f, -60).Meant(), Pic("🐞", right, -130, 800).Floating()).Moves(-60, 30, .2f, 1.2f)))).Or("🦋", "🐌"));
        // While a chameleon is looked for, he isn't there.
        quiz.Add(Group("him", 0, 0, 0, 0, new TurnsWithQuestions(), Growing(), Later(Group("nobody", 0, 0, 0, 0)), Later(Growing())));
        // The closing page shows all ten feathers without any condition and says so in words, so
        // it must change together with the number of questions. The counter is given the quiz's
        // own CardQuizPart, which is found by type.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            Page(Place.Theatre, Mood.Evening,
                new Confetti(), Pic(StageLight, 0, 110, 1300),
                Group("tail", 60, -230, 0, 0, Enumerable.Range(0, 10).Select(i => Feather(i, 700))).Wobbles(4, .8f).Wobbles(4, 2),
                Pic(AllColours, 40, -90, 860).Floating().Bobs(0, 50, .3f).Bobs(0, 50, 1.2f),
                Pic(Peacock, -700, -130, 560),
                Friend("owl", 730, Pose.Clap, 1.2f, -430))).Ends("chameleon", "Ten feathers! Now everybody can see me!");

        // Each call makes a new tail and chameleon, as "him" needs one set before and one after
        // the empty child. Feather i is tied to answer i + 1, so the first belongs to the first
        // right answer and the tenth to the last, while he himself has 0 and needs none. He comes
        // after the tail in the list, to sit in front of it.
        static Node Growing() => AsOne(
            Group("tail", -710, -310, 0, 0, Enumerable.Range(0, 10).Select(i => Feather(i, 215).With(answer: i + 1))),
            Chameleon(-735, -275, 270).With(0));
    }
}
