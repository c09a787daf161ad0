using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A large card with the picture and the title of a lesson, or of a part of one.</summary>
public sealed class LessonCellItem : Component
{
    static readonly Sprite unknown = "📖";

    readonly Picture lessonImage = new() { Touchable = false };
    readonly Label titleText = new("", 40) { LineHeight = .8f, Touchable = false };
    readonly Button button = new();
    readonly Node star = Pic("⭐", 168, 156, 92), zzz = Pic("💤", 118, 118, 110), here = Here();
    Action? choose;
    string picture = "";

    /// <summary>Was the lesson's quiz passed?</summary>
    public bool IsPassed { set => star.Active = value; }

    /// <summary>Nobody has written the lesson yet.</summary>
    public bool IsAsleep
    {
        get => zzz.Active;
        set
        {
            zzz.Active = value;
            Node.Get<Shape>()!.Color = value ? Color.White.Fade(.55f) : Color.White;
            lessonImage.Node.Opacity = titleText.Node.Opacity = value ? .35f : 1;
        }
    }

    /// <summary>The child goes on here.</summary>
    public bool IsNext { set => here.Active = value; }

    // An orange frame and a rocket, as on the button that leads here from home. It hops from time to time.
    static Node Here() => Group("here", 0, 0, 424, 400, new Shape { Color = Color.Clear, Radius = 60, Border = 14, BorderColor = Color.Orange, Touchable = false },
        Pic("🚀", -176, 160, 120), new Animator { Motions = [new() { Length = 9, Loop = true, IsCalm = true, Tracks = [Track.Of("🚀", Moves.Y, (0, 160), (.25f, 186), (.5f, 160))] }] });

    public Node Build(string name, float x, float y, Action? clicked = null)
    {
        if (clicked is not null) button.Clicked.Add(clicked);
        button.Clicked.Add(() => choose?.Invoke());
        foreach (var mark in new[] { star, zzz, here }) mark.Hide();
        return Group(name, x, y, 400, 376, this, new Shape { Radius = 50, Lip = 12, LipColor = "#D5E6F5", Shadow = 10 }, button,
            new Node("lessonImage") { Position = new(0, 42), Size = new(240, 240), With = { lessonImage } },
            new Node("titleText") { Position = new(0, -126), Size = new(364, 90), With = { titleText } },
            zzz, here, star);
    }

    public void SetData(LessonInfo lessonInfo) => Fill($"{lessonInfo.lesson_id}. {lessonInfo.label}", lessonInfo.avatar_url);

    /// <summary>Shows something to learn, which a tap hands over; without one the card is empty.</summary>
    public void SetData(LessonData? data, Action<LessonData>? onClicked)
    {
        choose = data is null ? null : () => onClicked?.Invoke(data);
        Fill(data?.title ?? "", data?.img ?? "");
        if (data is null) lessonImage.Sprite = null;
    }

    // The card may show another lesson when its picture comes. One that didn't come is asked for again.
    void Fill(string title, string path)
    {
        titleText.Text = RichText.Escape(title);
        if (picture == path && lessonImage.Sprite is not null) return;
        picture = path;
        (lessonImage.Sprite, lessonImage.Color) = (unknown, Color.White.Fade(.35f));
        DownloadManager.instance.AddQueue(path, (_, texture) =>
        {
            if (Destroyed || picture != path) return;
            if (texture is null) picture = "";
            else (lessonImage.Sprite, lessonImage.Color) = (texture, Color.White);
        });
    }
}
