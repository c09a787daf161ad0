using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A child's face, name and age.</summary>
public sealed partial class AvatarUI : Component
{
    readonly Picture avatar_Image = new("🧒") { Touchable = false };
    Label name_Txt = null!, age_Txt = null!;
    string picture = "";

    /// <summary>The face above the name, inside a card.</summary>
    public Node Tall(string name) => Build(name, 0, 0, 360, 400, new(0, 70), 200, new(0, -82), 340, Align.Center);

    /// <summary>The face beside the name, on a white card of its own.</summary>
    public Node Wide(string name, float x, float y)
    {
        var card = Build(name, x, y, 520, 176, new(-170, 0), 120, new(92, 22), 310, Align.Left);
        card.Add(new Shape { Radius = 44, Shadow = 12 });
        return card;
    }

    Node Build(string name, float x, float y, float width, float height, Vector2 face, float size, Vector2 text, float textWidth, Align align)
    {
        // A long name ends in dots rather than in letters that nobody can read.
        Label Line(float fontSize, Color color) => new("", fontSize) { Color = color, Align = align, Wrap = false, MinSize = 30, Touchable = false };
        (name_Txt, age_Txt) = (Line(50, Color.Ink), Line(32, Color.SoftInk));
        return Group(name, x, y, width, height, this,
            Ui.Rounded("avatar", avatar_Image, size * .2f, face, size),
            new Node("name") { Position = text, Size = new(textWidth, 70), With = { name_Txt } },
            new Node("age") { Position = text - new Vector2(0, 52), Size = new(textWidth, 46), With = { age_Txt } });
    }

    public void LoadUI(AvatarProfile? profile)
    {
        if (profile is null) return;
        var girl = profile.gender == 1;
        name_Txt.Text = string.IsNullOrWhiteSpace(profile.nickname) ? "小朋友" : RichText.Escape(profile.nickname);
        age_Txt.Text = $"{(girl ? MESSAGES.female : MESSAGES.male)}孩 · {profile.age} {MESSAGES.age}";
        picture = profile.picURL;
        // The card may show another child when the picture comes.
        LoadPicture(profile, face =>
        {
            if (!Destroyed && picture == profile.picURL) avatar_Image.Sprite = face;
        });
    }

    /// <summary>Shows a face at once, and the child's own picture when it has come.</summary>
    public static void LoadPicture(AvatarProfile profile, Action<Sprite> show)
    {
        show(profile.gender == 1 ? "👧" : "👦");
        if (profile.picURL != "") DownloadManager.instance.AddQueue(Address(profile.picURL), (_, texture) =>
        {
            if (texture is not null) show(texture);
        });
    }

    static string Address(string picture) =>
        TextProClick.IsWebAddress(picture) ? picture : $"{CURL.GetPicURL(ServerManager.Instance.debugMode)}uploads/images/change/{picture}";
}
