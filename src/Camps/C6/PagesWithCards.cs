namespace Kestova.Camps;

/// <summary>One page of a story that waits for a card now and then.</summary>
/// <param name="Card">The card that somebody on the page wants.</param>
/// <param name="Who">Whoever gets it: the page shows that node, and hides it when the card has come.</param>
/// <param name="Then">What comes of it.</param>
sealed record CardPage(
    (string Who, string Line)[] Lines,
    Node Page, string Card = "", Node? Who = null, Node[]? Then = null,
    (string Who, string Line) Reply = default);

static class PagesWithCards
{
    /// <summary>The pages, and the cards in the sky above them.</summary>
    public static Node Of(C6_L23_V1 part, Node end, IReadOnlyList<(string Name, Sprite Picture)> cards, params IReadOnlyList<CardPage> pages)
    {
        const float size = 215;
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, size, size, c.Picture))];
        part.bigProblems = [.. pages.Select((p, i) => new BigQuestion
        {
            _questionText = [.. p.Lines.Select(l => l.Line)],
            _questionAudio = [.. p.Lines.Select(l => Spoken(l.Line, l.Who))],
            _answer = p.Card == "" ? "" : $"{p.Card},page {i + 1}",
            _replayText = p.Card == "" ? [] : [p.Reply.Line],
            _replayAudio = p.Card == "" ? [] : [Spoken(p.Reply.Line, p.Reply.Who)],
        })];
        foreach (var (i, page) in pages.Index())
        {
            if (i > 0) page.Page.Hide();
            if (page.Who is not { } who) continue;
            // Small hands aim at somebody large.
            var place = Group($"page {i + 1}", who.Position.X, -40, 560, 800, new Shape { Color = Color.Clear });
            var light = Pill("light", who.Position.X, who.Position.Y - 10, 420, 80, "#FFF1A8AA");
            part.slotItems = [.. part.slotItems, new Card { _identifier = place.Name }];
            part.slotItemList = [.. part.slotItemList, place];
            page.Page.With(light, who, place, Later("right", AsOne([new Instead { of = who }, .. page.Then!])));
        }
        var shelf = Later("ButtonPanel",
            Group("",
                400, 370, cards.Count * (size + 24) + 30, size + 40,
                [
                    Flat("shelf", 0, 0, cards.Count * (size + 24) + 30, size + 36, "#FFFFFFB0", 50),
                    .. part.dragItemList.Select((card, i) => Home(card, SideBySide(cards.Count, size + 24).ElementAt(i))),
                ]));
        return Scene(part, Named("QuizPanel", Group("", 0, 0, World.Width, World.Height, pages.Select(p => p.Page))), shelf, Later("EndFrame", end));
    }
}
