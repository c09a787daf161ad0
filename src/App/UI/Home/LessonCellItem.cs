using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A large card with a lesson's picture and title.</summary>
public sealed class LessonCellItem : Component
{
    static readonly Sprite unknown = "📖";

    readonly Picture lessonImage = new() { Touchable = false };
    readonly Label titleText = new("", 40) { LineHeight = .8f, Touchable = false };
    readonly Node star = Pic("⭐", 168, 156, 92);
    string picture = "";

    public Node Build(string name, float x, float y, Action clicked)
    {
        var button = new Button();
        button.Clicked.Add(clicked);
        star.Hide();
        return Group(name, x, y, 400, 376, this, new Shape { Radius = 50, Lip = 12, LipColor = "#D5E6F5", Shadow = 10 }, button,
            new Node("lessonImage") { Position = new(0, 42), Size = new(240, 240), With = { lessonImage } },
            new Node("titleText") { Position = new(0, -126), Size = new(364, 90), With = { titleText } },
            star);
    }

    public void SetData(LessonInfo lessonInfo, bool isPassed)
    {
        star.Active = isPassed;
        Fill(lessonInfo.label == "" ? $"{lessonInfo.lesson_id}" : $"{lessonInfo.lesson_id}. {lessonInfo.label}", lessonInfo.avatar_url);
    }

    // The card may show another lesson when its picture comes.
    void Fill(string title, string path)
    {
        titleText.Text = RichText.Escape(title);
        if (picture == path && lessonImage.Sprite is not null) return;
        picture = path;
        (lessonImage.Sprite, lessonImage.Color) = (unknown, Color.White.Fade(.35f));
        DownloadManager.Instance.AddQueue(path, (_, texture) =>
        {
            if (!Destroyed && texture is not null && picture == path) (lessonImage.Sprite, lessonImage.Color) = (texture, Color.White);
        });
    }
}
