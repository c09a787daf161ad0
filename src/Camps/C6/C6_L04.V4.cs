/*
 * Builds a lesson about this, that, these and those: a short story, eight heard questions, four
 * sentences to build, and a closing picture. V4 holds the questions as two tables, and AskOnPages
 * makes the scene from them around one C6_L04_V4, which runs the quiz. The small helpers draw
 * fruit near by or far off, and NearAndFar puts them together with a listener into a page with
 * three spots to tap. The word cards are added afterwards and call the same part, which finds its
 * panels and words by name, so names here must match those it looks for.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Whoever looks through Grandma's dark glasses takes everything for something else.
public sealed partial class C6_L04
{
    /// <summary>
    /// The glasses are put on over the finished figure, so any pose or holding still works. Only
    /// the story before the quiz uses this.
    /// </summary>
    static Node InGlasses(string who, float x, Pose pose, float size = 1.2f, float y = -430, Sprite? holds = null) => Friend(who, x, pose, size, y, holds).PutsOn("🕶️");

    // Somebody listens, near to some fruit and far from other fruit, and may do something with the right answer.
    static Node NearAndFar(Backdrop place, Node[] behind, Node beneath, string right, (string Word, float X, float Y, float Width, float Height, Node Waits)[] answers, Node[] then, Node? does = null, string who = "mouse")
    {
        // Made before the list, as the page shows this very node and Instead refers to it when
        // somebody does something. So does should draw the same friend as who, at the same place.
        // False sorts before true, so the right spot comes last: with "this" right, "these" and
        // "that" go first in their own order. A wrong spot gets a copy of its own picture, the
        // right one gets then, which must itself repeat whatever should stay in sight, such as the
        // tree of mangoes.
        var listens = Friend(who, -750, Pose.Listen, who == "mouse" ? 1.4f : 1.2f, -430);
        if (does is not null) then = [.. then, does.With(new Instead { of = listens })];
        return View(place, 1.4f, 0, 215,
        [
            .. behind, beneath, listens,
            .. answers.OrderBy(a => a.Word == right).Select(a => Spot(a.Word, a.X, a.Y, a.Width, a.Height, a.Waits, a.Word == right ? then : [a.Waits.Copy()])),
        ]);
    }

    // Three of them look out of a basket.
    static Node Basket(Sprite fruit, float x, float y, float size = 380) => AsOne(
        Pic(fruit, x - size * .22f, y + size * .36f, size * .46f), Pic(fruit, x + size * .22f, y + size * .36f, size * .46f), Pic(fruit, x, y + size * .44f, size * .5f), Pic("🧺", x, y, size).Floating());

    // Fruit that is loaded looks over the side.
    static Node Loaded(string boat, Sprite fruit, float x, float y, int count, float size = 170) =>
        AsOne([.. SideBySide(count, size * .72f).Select(at => Pic(fruit, x + at, y + 60 + size * .28f, size)), Near(boat, x, y, 520), Near("swell", x, y - 75, 580)]);

    // Far away, with its shadow on the grass.
    static Node OnTheHill(Sprite fruit, float x, float y, float size) => AsOne(Oval(x, y - size * .43f, size * .9f, size * .2f, "#2E6B2E70"), Pic(fruit, x, y, size));

    /// <summary>
    /// Growing gives several nodes, but a spot waits with a single one that can be copied, so they
    /// are joined here.
    /// </summary>
    static Node OnATree(string tree, Sprite fruit, float x, float y, int count, float size = 130) =>
        AsOne(Growing(tree, fruit, x, y, count, size));

    /// <summary>
    /// What the near fruit lies on. Six stripes at steps of 260 fill the width of 1560. The other
    /// grounds keep about the same middle, height and width, so the fruit's places suit them all.
    /// </summary>
    static Node Cloth(Color colour) => AsOne([Box(60, -430, 1560, 260, 30, colour, colour.Darker(.1f)), .. SideBySide(6, 260).Select(x => Box(60 + x, -430, 90, 260, 0, "#FFFFFFB0"))]);

    /// <summary>
    /// The pale ovals are the cut end. They come after the trunk, the smaller one last, or they
    /// would be covered.
    /// </summary>
    static Node Log() => AsOne(Box(60, -430, 1560, 240, 110, "#B9794A", "#8F5730"), Oval(790, -430, 130, 236, "#F0CFA0", "#D9A96E"), Oval(790, -430, 64, 120, "#D9A96E"));

    /// <summary>
    /// Seven stones of 214 at steps of 222 leave gaps of 8, and make about 1554 in all.
    /// </summary>
    static Node Wall() => AsOne(SideBySide(7, 222).Select(x => Box(60 + x, -430, 214, 260, 24, "#D8DEE8", "#A9B4C6")));

    /// <summary>
    /// The oranges come before the lorry, so its side hides their lower part. The waiting lorry and
    /// the one that drives off take the same x, so it starts where it stood.
    /// </summary>
    static Node Lorry(float x) => AsOne([.. SideBySide(3, 115).Select(at => Pic("🍊", x + 130 + at, 175, 170)), Pic("🛻", x, 90, 560)]);

    /// <summary>
    /// Three bales at steps of 520 make 1560, with gaps of 10.
    /// </summary>
    static Node Bales() => AsOne(SideBySide(3, 520).Select(x => Box(60 + x, -430, 510, 260, 44, "#F7DA7E", "#D9AC45")));

    /// <summary>
    /// Eight planks at steps of 196 make 1568, with gaps of 8.
    /// </summary>
    static Node Pier() => AsOne(SideBySide(8, 196).Select(x => Box(60 + x, -430, 188, 260, 10, "#C79A6B", "#A57848")));

    /// <summary>
    /// There must be eight entries in heard, as C6_L04_V4 changes to building at its own Heard.
    /// With seven, the first built question would be taken for a heard one and fail on its empty
    /// audio. Each heard page offers three of the four words, so both number and distance count.
    /// Answers in built are split at commas and compared with card names, so "this,is a,pear" has
    /// no space after a comma.
    /// </summary>
    public Node V4()
    {
        (string Line, string Answer, string Reply, Node Page)[] heard =
        [
            ("This is a banana.", "this", "Yes, and it's as yellow as Pip.",
                NearAndFar(new(Place.Hills), [FarHill(600, 190, 760)], Cloth("#FF8FA3"), "this",
                    [("this", -260, -150, 430, 340, Pic("🍌", -260, -150, 380)), ("these", 170, -150, 460, 420, Basket("🍌", 170, -150)), ("that", 640, 235, 260, 260, OnTheHill("🍌", 640, 265, 230))],
                    [Friend("pip", -180, Pose.Hold, 1.25f, -300, "🍌").Feels(Feeling.Yummy)])),
            ("Those are mangoes.", "those", "Yes! We need a ladder.",
                NearAndFar(new(Place.Garden), [], Table(-60, -590, 1240, 260), "those",
                    [("this", -330, -170, 330, 320, Pic("🥭", -330, -170, 300)), ("these", 190, -150, 460, 420, Basket("🥭", 190, -150)), ("those", 690, 190, 480, 560, OnATree("oak", "🥭", 690, 190, 6))],
                    [OnATree("oak", "🥭", 690, 190, 6), Friend("jun", 500, Pose.Climb, .8f, -130)], who: "rabbit")),
            ("That's a melon.", "that", "Right. Bye-bye, melon!",
                NearAndFar(new(Place.Sea, Mood.Evening), [], Pier(), "that",
                    [("that", -260, 110, 540, 330, Loaded("rowing boat", "🍈", -260, 50, 1, 230)), ("those", 560, 110, 540, 330, Loaded("rowing boat", "🍈", 560, 50, 3)), ("this", 120, -160, 360, 340, Pic("🍈", 120, -160, 340))],
                    [Loaded("rowing boat", "🍈", -260, 50, 1, 230).Moves(-1100, -20, .2f, 3)], Friend("fox", -750, Pose.Wave, 1.2f, -430), "fox")),
            ("These are lemons.", "these", "Yes. Let's make lemonade!",
                NearAndFar(new(Place.Beach), [], Cloth("#5FB4F5"), "these",
                    [("this", -330, -170, 330, 320, Pic("🍋", -330, -170, 300)), ("these", 170, -150, 460, 420, Basket("🍋", 170, -150)), ("those", 660, 160, 560, 300, Loaded("rowing boat", "🍋", 660, 100, 3))],
                    [Pic("lemonade", 160, -110, 400).Comes(.1f), Pic("lemonade", 460, -110, 400).Comes(.4f)], Friend("panda", -750, Pose.Drink, 1.2f, -430, "lemonade"), "panda")),
            ("Can you see those oranges?", "those", "Good ears! They're driving away.",
                NearAndFar(new(Place.Street), [], Wall(), "those",
                    [("those", 540, 130, 640, 320, Lorry(540)), ("that", -330, 170, 270, 320, OnATree("oak", "🍊", -330, 170, 1, 170)), ("these", 60, -150, 460, 400, Basket("🍊", 60, -150, 360))],
                    [Lorry(540).Moves(900, 0, .2f, 2.4f)], Friend("owl", -750, Pose.Shout, 1.2f, -430), "owl")),
            ("<by=mouse>I like this pineapple.", "this", "Right! It's a lovely hat.",
                NearAndFar(new(Place.Farm), [FarHill(600, 190, 760)], Bales(), "this",
                    [("this", -300, -110, 380, 400, Pic("🍍", -300, -110, 390)), ("these", 170, -150, 460, 420, Basket("🍍", 170, -150)), ("that", 640, 250, 260, 260, OnTheHill("🍍", 640, 285, 240))],
                    [], AsOne(Friend("mouse", -700, Pose.Cheer, 1.25f, -430).Feels(Feeling.Proud), Pic("🍍", -700, 160, 280)))),
            ("Please wash these apples.", "these", "Yes. Splash, splash!",
                NearAndFar(new(Place.Garden, Mood.Snow), [], Table(60, -590, 1400, 260), "these",
                    [("this", -330, -170, 330, 320, Pic("🍎", -330, -170, 300)), ("these", 130, -150, 460, 420, Basket("🍎", 130, -150)), ("those", 690, 190, 480, 560, OnATree("oak snow", "🍎", 690, 190, 7, 90))],
                    [Pic("🍎", 50, -110, 130), Pic("🍎", 150, -100, 130), Friend("panda", 360, Pose.Wash, 1.15f, -430).Feels(Feeling.Happy), Pic("💦", -40, 40, 190).Comes(.2f), Pic("💦", 170, 90, 190).Comes(.5f)], who: "rabbit")),
            ("Who can catch that coconut?", "that", "Right! Mouse can. Ouch!",
                NearAndFar(new(Place.Beach, Mood.Evening), [], Log(), "that",
                    [("that", 420, 170, 480, 560, OnATree("palm", "🥥", 420, 170, 1, 200)), ("this", -330, -170, 330, 320, Pic("🥥", -330, -170, 310)), ("these", 130, -150, 460, 420, Basket("🥥", 130, -150))],
                    [Near("palm", 420, 170, 560), Pic("🥥", 420, 285, 200).Moves(-720, 215, 0, .9f)], Friend("mouse", -750, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised))),
        ];
        (string Answer, string Reply, Node Page)[] built =
        [
            ("this,is a,pear", "This is a pear. Crunch!",
                View(Place.Garden, 1.7f, 200, 60, Until(Friend("bear", -240, Pose.Hold, 1.9f, -660, "🍐"), Friend("bear", -240, Pose.Eat, 1.9f, -660, "🍐").Feels(Feeling.Yummy)))),
            ("those,are,peaches", "Those are peaches, and a bird is eating them.",
                View(Place.Meadow, 1.1f, 0, 20, [.. Growing("oak", "🍑", 210, 110, 8, 115, 640),
                    Then(Pic("🐦", 900, 300, 230).Moves(210, 270, 0, 1)), Friend("mouse", -620, Pose.PointUp, 1.8f, -640)])),
            ("that,is a,peach", "That is a peach, or is it the sun?",
                View(Place.Hills, Mood.Evening, 1.1f, 0, 20, FarHill(140, 20, 680), Until(OnTheHill("🍑", 140, 70, 140), Pic("🍑", 140, 70, 140).Moves(140, 300, 0, 1.2f), Pic("✨", 290, 400, 170).Comes(1)),
                    Friend("mouse", -620, Pose.PointUp, 1.8f, -640))),
            ("these,are,pears", "These are pears. One for everybody!",
                View(Place.Garden, Mood.Evening, 1.6f, -100, 60,
                    [Friend("bear", -240, Pose.Carry, 1.7f, -560), .. SideBySide(3, 220).Select(x => Pic("🍐", -240 + x, -90, 290)),
                        Then(Friend("mouse", -760, Pose.Eat, 1.3f, -480, "🍐"), Friend("pip", 260, Pose.Eat, 1.3f, -480, "🍐"))])),
        ];
        var part = new C6_L04_V4();
        // Heard questions go first, because both the part and the Skip below count on that order.
        var scene = AskOnPages(part, Place.Kitchen, "bear",
        [
            .. heard.Select(h => new QuestionPage(h.Line, h.Answer, h.Page, h.Reply)),
            .. built.Select(b => new QuestionPage("", b.Answer, b.Page, b.Reply)),
        ]);
        // A built sentence isn't told beforehand. The part reads the question's audio only for
        // heard ones, so these arrays may be empty.
        foreach (var (problem, (answer, reply, _)) in part.problems.Skip(heard.Length).Zip(built)) (problem._questionText, problem._questionAudio) = ([], []);
        // As a sentence goes, from above, with two words to choose from in each row.
        (int Row, string[] Words)[] rows = [(0, ["this", "that"]), (0, ["these", "those"]), (1, ["is a", "are"]), (2, ["peach", "peaches"]), (2, ["pear", "pears"])];
        // Its children are shown by question number. The fruit cards need it for TellsOn, which
        // sits in the "right" mark that ClickedRight shows.
        var pictures = scene["QuizPanel"];
        // Two pairs share the places of row 0, and two those of row 2, so only one of each can be
        // offered. The list names the pairs an answer doesn't use: "this,is a,pear" gives
        // "these,those,peach,peaches", which leaves this and that, is a and are, pear and pears.
        // Its first entry belongs to question number 8, hence first.
        scene.Add(Later("ButtonPanel1", Group("", 0, 0, World.Width, World.Height,
        [
            new Offered { words = [.. built.Select(b => (b.Answer.Contains("is a") ? "these,those," : "this,that,") + (b.Answer.Contains("pear") ? "peach,peaches" : "pear,pears"))], first = heard.Length },
            .. rows.SelectMany(row => row.Words.Select((word, i) =>
            {
                // The name is what the part compares with the answer. Columns lie at 574 and 826,
                // rows at 200, -15 and -230.
                var card = Named(word, WordCard(word, 240, 190, 574 + i * 252, 200 - row.Row * 215).Calls(part.OnButtonClick));
                card["face"]["text"].Get<Label>()!.FontSize = 56;
                // A fruit ends its sentence.
                if (row.Row == 2) card["right"].Add(new TellsOn { pictures = pictures });
                return card;
            })),
        ])));
        // The mouse holds the glasses now and no longer wears them, so this is Friend and not
        // InGlasses.
        scene.Add(Later("EndFrame", View(Place.Kitchen, 1.4f, 0, 40,
            Friend("mouse", -420, Pose.Hold, 1.5f, -440, "🕶️").Feels(Feeling.Shy), Friend("grandma", 60, Pose.Cheer, 1.3f, -440), Friend("bear", 600, Pose.Eat, 1.1f, -430, "🍐"))));
        // Five story pages come before the questions. The slippers have the same dye on both their
        // pages, so they are known again, and the last line tells the child to listen, as the
        // first questions are heard.
        return scene.LooksFirst(
            ([("mouse", "Grandma's glasses! I can see fruit. Is this an orange?")], View(Place.Kitchen, 1.5f, 0, 60,
                Friend("bear", 200, Pose.Stand, 1.75f, -640).Feels(Feeling.Surprised), Pic("📦", -330, -340, 460), InGlasses("mouse", -300, Pose.Point, 1.5f, -170))),
            ([("bear", "No! This is my nose!")], View(Place.Kitchen, 1.3f, 200, 40,
                Friend("bear", 330, Pose.Sneeze, 1.4f), Pic("📦", -220, -330, 420), InGlasses("mouse", -200, Pose.Fall, 1.3f, -140).Moves(-640, -400, .3f, .6f))),
            ([("mouse", "And what are those? Kiwis!")], View(Place.Room, 1.3f, -200, 40,
                InGlasses("mouse", -480, Pose.Point, 1.9f, -620).FacingRight(), Pic(Dyed("slippers", "#9C7A3C"), 620, -215, 270), Friend("bear", 210, Pose.Laugh, .75f, -220))),
            ([("bear", "Those are Grandpa's slippers!")], View(Place.Room, 1.5f, 200, 40,
                Friend("grandpa", 120, Pose.Shrug, 1.3f, -440).Wears(Clothes.Barefoot).Feels(Feeling.Surprised),
                InGlasses("mouse", 640, Pose.Shrug, 1.2f, -300).Feels(Feeling.Surprised), Pic(Dyed("slippers", "#9C7A3C"), 600, -330, 340),
                Friend("bear", -480, Pose.Laugh, 1.2f))),
            ([("mouse", "Oh! Now you, please. Use your ears!")], View(Place.Kitchen, 1.7f, 0, 60,
                Friend("mouse", -120, Pose.Ears, 2, -480), Pic("🕶️", 460, -290, 330))));
    }
}
