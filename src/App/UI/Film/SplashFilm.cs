/*
 * Plays a greeting as one timed script. OnStart runs Play, which builds nodes, starts their
 * movements without waiting for them, and spaces the steps with yielded pauses, about 12 seconds
 * in sum. As movements go on beside the script, a pause must be long enough for what the next step
 * relies on. The animals stay in crowd from their entry to the last hop, while hello and the word
 * cards leave on the way.
 */
using Kestova.Lessons;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The sun comes up, animals say hello, three letters show their words, and a rocket brings the name.</summary>
sealed class SplashFilm : Component
{
    public static readonly string[] Sounds =
        ["fx:music", "fx:pop", "fx:whoosh", "fx:win", "say@child:Hello!", "say:A. Apple.", "say:B. Bear.", "say:C. Car.", "say:Let's learn English!"];

    static readonly (string Who, float X, float Y, float Size)[] animals =
        [("🦁", -720, -480, .62f), ("panda", -440, -440, .54f), ("🐸", -170, -485, .5f), ("pip", 110, -455, .52f), ("rabbit", 380, -485, .55f), ("🐘", 700, -450, .7f)];

    static readonly (string Letter, Sprite Picture, Color Color, string Line)[] words =
        [("A", "🍎", Color.Red, "say:A. Apple."), ("B", "🐻", Color.Orange, "say:B. Bear."), ("C", "🚗", Color.Blue, "say:C. Car.")];

    /// <summary>
    /// Needs a Speaker on the same node beforehand; none is added here.
    /// </summary>
    void Say(string sound) => Node.Get<Speaker>()!.PlayOnce(sound);

    protected override void OnStart() => Run(Play());

    Steps Play()
    {
        var sun = Pic("🌞", 0, -700, 360);
        var sky = Node.Add(Scenery.Build());
        sky.Add(sun, 1);
        sun.MoveTo(new Vector2(0, 270), 1.6f).Ease(Ease.Out);
        yield return .9f;

        // Each starts 600 below its place in the table and then rises by as much: the lion from
        // -1080 to -480.
        var crowd = animals.Select(a => Node.Add(Kit.Friend(a.Who, a.X, Pose.Wave, a.Size, a.Y - 600))).ToArray();
        for (var i = 0; i < crowd.Length; i++)
        {
            crowd[i].MoveTo(crowd[i].Position + new Vector2(0, 600), .45f).Ease(Ease.Back);
            Say("fx:pop");
            yield return .22f;
        }
        // The last animal started .22 s ago and rises for .45 s, so after this pause it stands
        // still, as Hop needs.
        yield return .4f;

        var hello = Panel("hello", -380, 60, 420, 170, Color.White, Text("Hello!", 100, 0, 6, 400, weight: 800));
        PopIn(Node.Add(hello));
        Say("say@child:Hello!");
        Hop(crowd);
        yield return 1.5f;
        hello.ScaleTo(0, .2f).Then(hello.Destroy);
        sun.FadeTo(0, .4f);

        var cards = new List<Node>();
        foreach (var (letter, picture, color, line) in words)
        {
            // cards.Count is read before this card is added, so it runs 0, 1, 2 and x becomes
            // -460, 0, 460.
            var card = Panel("word", (cards.Count - 1) * 460, 190, 400, 440, Color.White, Text(letter, 170, 0, 105, 380, color: color, weight: 800), Pic(picture, 0, -85, 210));
            cards.Add(Node.Add(card));
            PopIn(card);
            Say(line);
            yield return 1.5f;
        }
        yield return .2f;

        var rocket = Node.Add(Pic("🚀", -1150, -500, 420));
        rocket.MoveTo(new Vector2(1250, 720), 1.3f).Ease(Ease.In);
        Say("fx:whoosh");
        yield return .8f;
        foreach (var card in cards) card.MoveTo(card.Position + new Vector2(0, 900), .5f).Ease(Ease.In);
        yield return .5f;

        var name = Node.Add(Panel("name", 0, 200, 1240, 330, Color.White, Text("Kestova英语", 170, 0, 40, 1200), Text("每天一点点，开口说英语", 58, 0, -100, 1100, color: Color.Orange)));
        PopIn(name);
        Say("fx:win");
        foreach (var (x, y) in new[] { (-780, 340), (780, 340) }) PopIn(Node.Add(Pic("🎉", x, y, 210)));
        yield return .7f;
        Say("say:Let's learn English!");
        Hop(crowd);
        yield return 1.2f;
        Hop(crowd);
    }

    static void PopIn(Node node)
    {
        node.Zoom = 0;
        node.ScaleTo(1, .4f).Ease(Ease.Back);
    }

    /// <summary>
    /// Sends a wave through the crowd: the sixth animal starts .3 s after the first. The height is
    /// reckoned from where an animal is now, so a call in mid-movement would shift its path.
    /// </summary>
    static void Hop(Node[] crowd)
    {
        for (var i = 0; i < crowd.Length; i++)
            crowd[i].MoveTo(crowd[i].Position + new Vector2(0, 60), .2f).Ease(Ease.Out).Delay(i * .06f).Loop(backAndForth: true, rounds: 4);
    }
}
