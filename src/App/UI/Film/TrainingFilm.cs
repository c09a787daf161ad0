/*
 * Acts out three taps and a closing row of stars as one timed script. OnStart lays out the
 * scenery, an empty stage, the caption and the hand, then runs Play. For each step Play calls
 * Chapter, which replaces the stage's content and the caption, and mostly Tap, which moves the
 * hand to a node found by name in the present scene. So a chapter must hold a node of the name
 * that the next Tap asks for.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A hand shows how to begin, to answer and to go on, with a line of text for the parents.</summary>
sealed class TrainingFilm : Component
{
    public static readonly string[] Sounds = ["fx:music", "fx:tap", "fx:right", "fx:star", "say:Where is the apple?", "say:Yes, this is an apple!", "say:See you tomorrow!"];

    readonly Label words = new("", 60) { Color = Color.White };
    readonly Node hand = Pic("👆", 1100, -700, 200);
    Node scene = null!;

    void Say(string sound) => Node.Get<Speaker>()!.PlayOnce(sound);

    protected override void OnStart()
    {
        Node.Add(Scenery.Build());
        Node.Add(Group("stage", 0, 0, 0, 0));
        Node.Add(Pill("words", 0, -430, 1500, 130, Color.Ink.Fade(.92f), Group("text", 0, 0, 1400, 110, words)));
        Node.Add(hand);
        Run(Play());
    }

    Steps Play()
    {
        Chapter("点橙色大按钮，开始学习", TextButton("start", "开始学习", 0, 90, 760, 200, Color.Orange, null, "🚀"));
        yield return 1.2f;
        yield return Run(Tap("start"));
        yield return .8f;

        // The face is also the panel's name, by which Tap finds the apple. It stands in the
        // middle, at index 1, where the mark is added below.
        var cards = new[] { "🐱", "🍎", "🚗" }.Select((face, i) => Panel(face, (i - 1) * 480, 90, 420, 470, Color.White, Pic(face, 0, 0, 290))).ToArray();
        Chapter("听一听，再点对的图片", cards);
        yield return .5f;
        Say("say:Where is the apple?");
        yield return 1.8f;
        yield return Run(Tap("🍎"));
        cards[1].Add(Lessons.Kit.RightMark(420, 470)).Show();
        Say("fx:right");
        yield return .5f;
        Say("say:Yes, this is an apple!");
        yield return 2.2f;

        Chapter("学完了，点绿色箭头", RoundButton("next", "next", 0, 90, 330, Color.Green));
        yield return 1;
        yield return Run(Tap("next"));
        yield return .8f;

        var stars = Enumerable.Range(0, 5).Select(i => Pic("⭐", (i - 2) * 250, i % 2 == 0 ? 150 : 60, 210)).ToArray();
        Chapter("每天十五分钟，星星越来越多！", stars);
        // Done before the next pause, so the stars are not seen at full size before they pop up
        // one by one.
        foreach (var star in stars) star.Zoom = 0;
        foreach (var star in stars)
        {
            star.ScaleTo(1, .35f).Ease(Ease.Back);
            Say("fx:star");
            yield return .35f;
        }
        yield return .6f;
        Say("say:See you tomorrow!");
    }

    void Chapter(string text, params Node[] things)
    {
        scene?.Destroy();
        words.Text = text;
        // Takes .4 s; the script pauses at least 1 s before a Tap, so the two movements of the
        // hand don't cross.
        hand.MoveTo(new Vector2(840, -180), .4f);
        scene = Node["stage"].Add(Group("chapter", 0, 0, 0, 0, things));
        scene.Zoom = .7f;
        scene.ScaleTo(1, .35f).Ease(Ease.Back);
    }

    Steps Tap(string name)
    {
        // Position counts from the parent. It fits the hand because stage and chapter both lie at
        // 0, 0 and the chapter has grown to full size by now: the apple at (0, 90) brings the hand
        // to (40, -40).
        var target = scene[name];
        yield return hand.MoveTo(target.Position + new Vector2(40, -130), .8f).Ease(Ease.InOut);
        Say("fx:tap");
        // Not waited for, so that hand and target dip together.
        hand.ScaleTo(.85f, .12f).Loop(backAndForth: true, rounds: 2);
        yield return target.ScaleTo(.92f, .12f).Loop(backAndForth: true, rounds: 2);
    }
}
