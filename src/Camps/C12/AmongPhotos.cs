using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Answers that are whole scenes hang side by side as photos, and the right one fills the stage with its page.</summary>
static class AmongPhotos
{
    const float Height = 490, Y = 30, Between = 22, Right = 935, Rim = 12;

    /// <param name="left">From here on they hang.</param>
    /// <param name="others">For each question the answers of others that hang there, too: "argue, prefer, fair". Where two questions have the same answer, "later fair" is the picture of the second one.</param>
    public static QuestionPage[] AsPhotos(this QuestionPage[] pages, Place wall, float left, params IReadOnlyList<string> others) => [.. pages.Zip(others, (asked, names) =>
    {
        // What fills the stage lies above the others.
        QuestionPage[] hung = [.. names.Split(", ").Select(name => name.StartsWith("later ") ? Array.FindLast(pages, page => name.EndsWith(page.Answer))! : Array.Find(pages, page => page.Answer == name)!), asked];
        var width = (Right - left + Between) / hung.Length - Between;
        return asked with { Page = Page(new Backdrop(wall) { IsCalm = true }, hung.Select((page, i) => Hung(page, left + width / 2 + i * (width + Between), width, page == asked))) };
    })];

    static Node Hung(QuestionPage page, float x, float width, bool isRight) => Spot(page.Answer, x, Y, width, Height, Waiting(page, x, width),
        isRight ? Photo(Found(page), x, Y, width).Moves(0, 0, 0, .5f).Grows(1.04f * World.Width / width, 0, .5f) : Waiting(page, x, width));

    // The answer as it waits there, and nothing else to choose from.
    static Node Waiting(QuestionPage asked, float x, float width)
    {
        const float air = 1.15f;
        var page = asked.Page.Copy();
        foreach (var spot in page.Children.Where(piece => piece.Child("right") is not null && piece.Name != asked.Answer).ToArray()) spot.Destroy();
        var answer = page[asked.Answer];
        Vector2 room = new(width - 2 * Rim, Height - 2 * Rim), stage = new(World.Width, World.Height);
        var size = Math.Max(Math.Min(room.X / answer.Width, room.Y / answer.Height) / air, Math.Max(room.X / stage.X, room.Y / stage.Y));
        var farthest = (stage - room / size) / 2;
        var view = Group("view", 0, 0, stage.X, stage.Y, Shown(page)).Sized(size);
        view.Position = -Vector2.Clamp(answer.Position, -farthest, farthest) * size;
        return AsOne(Box(x, Y, width, Height, 34, Color.White).Shaded(8), Group("photo", x, Y, room.X, room.Y, new Mask { Radius = 24 }, view));
    }

    static Node Found(QuestionPage asked)
    {
        var page = asked.Page.Copy();
        page[asked.Answer]["waits"].Hide();
        page[asked.Answer]["found"].Show();
        return page;
    }
}
