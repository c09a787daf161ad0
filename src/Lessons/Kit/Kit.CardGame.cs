/*
 * Builds the table of a card game and hands its nodes, pictures and clips to the CardGetGame,
 * which runs the play. CardGame fills the lists first, then the cards and both boards of wishes,
 * and puts all on one scene. Result fills further fields of the same part while it builds the
 * closing panel.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// The card game against Zarir.
public static partial class Kit
{
    /// <summary>A table with fifteen cards, and what Zarir and the child wish for: <c>CardGame(new CardGetGame(), words)</c>. A card's sentence is said when it is turned.</summary>
    public static Node CardGame(CardGetGame part, IReadOnlyList<Word> words, int wishes = 6)
    {
        // Zarir is the opponent, so a lesson that he hosts, or that has no host, gets pip on the
        // child's side.
        var friend = Lesson.Host is "" or "zarir" ? "pip" : Lesson.Host;
        // Sentences, pictures and cards all follow the order of the words, and a click passes that
        // same index.
        Tell(part, [.. words.Select(w => w.Sentence)]);
        part.spriteList = [.. words.Select(w => w.Picture)];
        (part.zarirIdxList, part.youIdxList) = ([.. Enumerable.Range(0, wishes)], [.. Enumerable.Range(0, wishes)]);
        (part.itemNormalImg, part.itemHightlightImg) = ("⬜", "🟨");
        // In this order: both score, Zarir scores, the child scores.
        part.clipScore = [Spoken("We both get a point!", "zarir"), Spoken("A point for me!", "zarir"), Spoken("A point for you!", friend)];
        (part.zarirWinClip, part.youWinClip) = (Spoken("I win! Let's play again!", "zarir"), Spoken("You win! Well done!", friend));
        // Five columns take 5 × 186 + 4 × 16 = 994 of 1010, and three rows 706 of 720, so a
        // sixteenth word would start a row that doesn't fit.
        part.cardItemsParent = Group("cards", 0, 115, 1010, 720,
            [new Grid { Columns = 5, Cell = new(186, 226), Spacing = new(16, 14) }, .. words.Select((_, i) => Covered($"card {i}").Calls(part.ClickCardItem, i))]);
        (part.zarirItemsParent, part.youItemsParent) = (Wishes("wishes of zarir", -745, wishes), Wishes("your wishes", 745, wishes));
        return On(Lesson.Here, Scene(part, Friend("zarir", -745, size: .52f), Friend(friend, 745, size: .56f), part.zarirItemsParent, part.youItemsParent, part.cardItemsParent, Result(part, friend)));
    }

    /// <summary>
    /// Crafts knows a card by its children "back" and "face", so these names must stay.
    /// </summary>
    static Node Covered(string name) => Group(name, 0, 0, 186, 226,
        new Shape { Color = Color.Clear },
        new Node("back") { With = { new Shape { Color = Color.Purple.Lighter(.15f), Bottom = Color.Purple, Radius = 34, Border = 10, BorderColor = Color.White, Shadow = 8 }, Pic("🦝", 0, 0, 110) } }.Fill(),
        Later(new Node("face")
        {
            With =
            {
                new Shape { Radius = 34, Shadow = 8 },
                Pill("dot", -62, 82, 18, 18, Color.Red), Pill("dot", 62, 82, 18, 18, Color.Yellow), Pill("dot", 62, -82, 18, 18, Color.Blue),
                Pic(null, 0, 0, 140),
            },
        }.Fill()));

    /// <summary>
    /// Each blank square holds an empty picture.
    /// </summary>
    static Node Wishes(string name, float x, int count) => Group(name, x, 195, 420, 440,
        [new Grid { Columns = 2, Cell = new(146, 146), Spacing = new(6, 2) }, .. Enumerable.Range(0, count).Select(_ => Pic("⬜", 0, 0, 146, Pic(null, 0, 0, 92)))]);

    static Node Result(CardGetGame part, string friend)
    {
        var text = Text("YOU WIN", 110, 0, 160, 860, 150, weight: 800);
        part.resultText = text.Get<Label>();
        // Heads are on the same sides as at the table, so each hand points to its player; the
        // assignments give the part the very nodes that are shown.
        return part.resultObj = Later(Cover("result", Color.Ink.Fade(.35f), new PopUp(), Panel("panel", 0, 110, 980, 600, Color.White, text,
            Pic(Role.Of("zarir").Head, -300, -70, 250), Pic(Role.Of(friend).Head, 300, -70, 250),
            part.leftArrowObj = Pic("👈", -70, -40, 170), part.rightArrowObj = Pic("👉", 70, -40, 170),
            RoundButton("again", "refresh", -110, -215, 130, Color.Orange, part.RepeatGame), RoundButton("go on", "next", 110, -215, 130, Color.Green, part.CancelGame))));
    }
}
