namespace Kestova.Camps;

/// <summary>Quizzes in which more is seen than cards.</summary>
static class AskedCards
{
    /// <summary>What is seen beside the cards, question by question.</summary>
    public static Node Seen(params IEnumerable<Node> pages) =>
        new Node("seen") { With = { new TurnsWithQuestions(), pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();

    /// <summary>Question pages for a script that has a reply to each answer, and one to each mistake.</summary>
    public static Node AskOnPages(CardsWithReplies part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        var quiz = By(part, () => Kit.AskOnPages(place, replies, pages));
        part.isRightAnswer = true;
        (part.rightText, part.rightText_audio) = ([.. pages.Select(page => page.Reply ?? "")], Spoken(pages.Select(page => page.Reply ?? ""), replies));
        (part.wrongText, part.wrongText_audio) = ([.. pages.Select(page => page.Wrong ?? "")], Spoken(pages.Select(page => page.Wrong ?? ""), replies));
        return quiz;
    }

    /// <summary>A question whose answer is read on one of three boards; then this happens.</summary>
    public static QuestionPage Reads(string line, string answer, IReadOnlyList<string> words, Node page, params IReadOnlyList<IPiece?> happens) =>
        ToRead(answer, words, line, null, page, happens);

    /// <summary>For each word the numbers of the photos that lie beside its own. Where none are named, there are others each time.</summary>
    public static Node PhotosBeside(this Node scene, params (string Word, string Photos)[] beside)
    {
        var part = scene.Get<PhotosPart>()!;
        part.few!.beside = [.. part.answerList.Select(word => beside.FirstOrDefault(b => b.Word == word).Photos ?? "")];
        return scene;
    }

    /// <summary>A page whose figures leave room for the words on the other side.</summary>
    public static Node Beside(this Node page, float side = -1, float up = -37)
    {
        var there = Group("there", side * 230, up, 0, 0).Sized(.85f);
        foreach (var thing in page.Children.Where(c => c.Below<Backdrop>() is null && c.Name != "window").ToArray()) there.Add(thing);
        page.Add(there);
        return page;
    }

    /// <summary>The picture that is seen goes on, as <see cref="TellsOn"/> lets it.</summary>
    public static void GoesOn(this Node pictures)
    {
        foreach (var then in pictures.Children.Where(p => p.Active).SelectMany(p => p.AllBelow<Consequence>()).ToArray()) then.Node.Show();
    }

    /// <summary>The ring of a circus, in which those who are found show what they can.</summary>
    public static Node Ring() => Group("ring", 215, -240, 0, 0,
        Oval(0, 0, 1440, 310, "#E5484D", "#B8323A"),
        Oval(0, 12, 1350, 262, "#FFE2A6", "#F5C877"));
}
