/*
 * Gives the school lesson its special part classes and paints its pictures. C4_L20_V4 adds a
 * spoken task and a sound after right answers, and C4_L20_V6 puts a spoken reply before the next
 * step; both do their own steps first and then hand over to the base class. Timetable registers
 * its sprites under names when the module loads, and the scenes ask for them by those names.
 */
namespace Kestova.Camps;

/// <summary>First it is said what is to be done, and after each right card the same sound is heard: a bell, for example.</summary>
public class C4_L20_V4 : CardQuizPart
{
    public string initStr = "";
    public Clip? initClip, rightClip;

    public override Steps EndTutorial()
    {
        yield return Narrate(initStr, initClip, cut: false);
        // Comes after the yield, so the base's own ending starts only when the task has been
        // spoken.
        Run(GoOn());
    }

    Steps GoOn() => base.EndTutorial();

    // Before the first question there is nothing to be asked again.
    public override void Refresh()
    {
        if (isStart) base.Refresh();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        // Praise and Narrate take time, and the round may change meanwhile. The number is kept and
        // compared after each wait: if it was 3 and Round is now 4, neither the sound nor
        // CorrectAnswer follows, and the new round is left alone.
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine == Round) yield return Narrate(null, rightClip);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        // Stands outside the round checks, so the mark is hidden even when the round has moved on.
        t.Child("right")?.Hide();
    }
}

/// <summary>
/// The lessons of a school week are friends at work: "music lesson", "art lesson", "PE lesson", "maths lesson", "Chinese lesson" and "English lesson".
/// On a door there is only a sign: "music sign" …
/// </summary>
static class Timetable
{
    const string Chinese = "@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so no lesson has to ask
    /// for it. For that it must stay static, without parameters and not private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Tile("music", "#B58CF5", "🎻", () => [Pic(Doing("rabbit", Pose.PlayTheViolin), 0, -16, 440), Pic("🎵", 176, 176, 120)]);
        Tile("art", "#FF9CC0", "🎨", () => [Pic(Doing("panda", Pose.Paint), 0, 0, 470)]);
        Tile("PE", "#8FD468", "👟", () => [Pic(Doing("bear", Pose.Jump), 0, 66, 370), Pic("⚽", 0, -172, 160)]);
        Tile("maths", "#58BFFF", "1+2", () => [.. Teaches("owl", "1+2=3")]);
        Tile("Chinese", "#FF7A6B", "中文", () => [.. Teaches("mei", "中文")]);
        Tile("English", "#FFB84A", "ABC", () => [.. Teaches("jun", "ABC")]);
        // Teaches looks its text up under these names, so a new board text belongs in this list.
        // More than three characters get the smaller 150, as "1+2=3" does. The first character
        // alone decides the font.
        foreach (var text in new[] { "1+2=3", "1+2=?", "中文", "中", "ABC", "AB" })
            Sprite.Paint($"chalk: {text}", 512, canvas => Write(canvas, text, text.Length > 3 ? 150 : 190, text[0] == '中' ? Chinese : Latin));
        Sprite.Paint("ABC book", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 80 30 H 440 V 490 H 80 Q 40 490 40 450 V 70 Q 40 30 80 30 Z", "#FFB84A", "#F08A2E");
            Drawn.Fill(canvas, "M 70 440 H 440 V 474 H 70 Z", "#FFFFFF", "#DDE6F2");
            Write(canvas, "ABC", 170, Latin);
        });
        // It lies on the street.
        Sprite.Paint("chalk sun", 512, canvas => Sun(canvas, "#FFD93B", .55f));
        Sprite.Paint("picture of a blue sun", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 60 H 472 V 452 H 40 Z", "#FFFFFF", "#EDF2FA");
            Drawn.Line(canvas, "M 40 60 H 472 V 452 H 40 Z", "#C98E5C", 26);
            Drawn.Fill(canvas, "M 176 256 A 80 80 0 0 1 336 256 A 80 80 0 0 1 176 256 Z", "#6CC4FF", "#2F7FD6");
            Sun(canvas, "#2F7FD6", 1);
        });
        Sprite.Paint("blue sun", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 166 256 A 90 90 0 0 1 346 256 A 90 90 0 0 1 166 256 Z", "#6CC4FF", "#2F7FD6");
            Sun(canvas, "#2F7FD6", 1);
        });
        Sprite.Paint("pair of trainers", 512, () => Group("", 0, 0, 512, 512, Pic("👟", -50, 30, 400), Pic("👟", 50, -40, 400)));
        Sprite.Paint("paint pots", () =>
        [
            .. new Color[] { "#F2384A", "#FFCB1F", "#3D8BFF" }.Select((colour, i) => Group("pot", (i - 1) * 168, -60, 0, 0,
                Box(0, -20, 150, 200, 24, Color.White, "#C9D3E4"), Box(0, -30, 150, 90, 0, colour, colour.Darker(.12f)),
                Oval(0, 80, 156, 64, colour.Lighter(.15f), colour))),
        ]);
        // "Home" has a roof.
        Sprite.Paint("Chinese house", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 30 70 H 482 V 442 H 30 Z", "#3F8F6B", "#2A6B4E");
            Drawn.Line(canvas, "M 30 70 H 482 V 442 H 30 Z", "#B97B4B", 26);
            Write(canvas, "家", 290, Chinese);
        });
    }

    static void Sun(SKCanvas canvas, Color color, float high)
    {
        // The path needs a decimal point whatever the language of the system, because a comma
        // would split one number into two. high flattens the sun: .55 makes the upright radius 44
        // instead of 80.
        Drawn.Line(canvas, FormattableString.Invariant($"M 176 256 A 80 {80 * high} 0 1 1 336 256 A 80 {80 * high} 0 1 1 176 256"), color, 16);
        for (var i = 0; i < 8; i++)
        {
            var (x, y) = (MathF.Cos(i * MathF.PI / 4), MathF.Sin(i * MathF.PI / 4) * high);
            Drawn.Line(canvas, FormattableString.Invariant($"M {256 + x * 112} {256 + y * 112} L {256 + x * 156} {256 + y * 156}"), color, 16);
        }
    }

    // Beside a board.
    static Node[] Teaches(string who, string text) =>
    [
        Flat("wood", 0, 116, 480, 232, "#B97B4B", 24),
        Flat("board", 0, 116, 448, 200, "#2F7A5A", 14),
        Pic($"chalk: {text}", 0, 116, 420),
        Friend(who, 60, Pose.Point, .62f, -330),
    ];

    /// <summary>
    /// Registers two pictures for a lesson, the friend at work and the door sign. work is passed as
    /// a function and called only in the painter, as it may name chalk pictures that Paint
    /// registers further down.
    /// </summary>
    static void Tile(string lesson, string color, string sign, Func<IEnumerable<Node>> work)
    {
        Sprite.Paint($"{lesson} lesson", 512, () => Group("", 0, 0, 512, 512, [Flat("tile", 0, 0, 500, 500, ((Color)color).Lighter(.45f), 90), .. work()]));
        Sprite.Paint($"{lesson} sign", 512, canvas =>
        {
            const string tile = "M 90 12 H 422 Q 500 12 500 90 V 422 Q 500 500 422 500 H 90 Q 12 500 12 422 V 90 Q 12 12 90 12 Z";
            Drawn.Fill(canvas, tile, ((Color)color).Lighter(.3f), color);
            // These three signs are written as text, and any other is taken as the name of a
            // sprite. A new text sign has to be added to this test.
            if (sign is "1+2" or "中文" or "ABC") Write(canvas, sign, 200, sign == "中文" ? Chinese : Latin);
            else ((Sprite)sign).Paint(canvas, new(86, 86, 426, 426));
        });
    }

    const string Latin = "@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf";

    static void Write(SKCanvas canvas, string text, float size, string font)
    {
        using var face = SKTypeface.FromFile(Assets.Module(font));
        using var letters = new SKFont(face, size);
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // DrawText takes the y of the baseline, not of the middle, so the text is moved down by
        // .34 of its size: at 200 it stands on 324.
        canvas.DrawText(text, 256, 256 + size * .34f, SKTextAlign.Center, letters, white);
    }
}

public class C4_L20_V5 : C4_L18_V5;

public class C4_L20_V8 : OpenedByClip;

/// <summary>The reply belongs to the question.</summary>
public class C4_L20_V6 : RepliedDrag
{
    public string[] r_strs = [];
    public Clip?[] r_clips = [];

    public override IEnumerable<string> Lacks()
    {
        // Replies are found by the question's index, so both arrays must be at least as long as
        // the answers. Three replies for four questions are reported; a null clip is not, as only
        // lengths count.
        if (r_strs.Length < answerTypeList.Length || r_clips.Length < answerTypeList.Length) yield return "a reply in r_strs, and its clip, for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void CorrectAnswer()
    {
        Praise();
        // With one intro section, section 2 gives reply 0. Section 1 would give -1, and then Reply
        // says nothing and goes straight on.
        Run(Reply(sectionNo - introSectionCount - 1));
    }

    Steps Reply(int question)
    {
        if (question >= 0) yield return Narrate(r_strs[question], r_clips[question]);
        // The base's CorrectAnswer is held back until here, so that the reply is heard to its end
        // before the exercise moves on.
        GoOn();
    }

    void GoOn() => base.CorrectAnswer();
}
