namespace Kestova.Camps;

/// <summary>
/// Each question is asked by a guest of its own, who gets impatient. The child drags the right card to the place,
/// the guest says thank you, and the next button leads on.
/// Guest q is child q of "content/character", with the faces "normal", "angry" and "thank". All that is said has an entry for each question. Nothing is scored.
/// </summary>
public class HurriedGuests : CardDragPart
{
    const float Patience = 7;

    public Clip?[] rightClip = [], wrongClip = [], hurryClip = [];
    public string[] rightString = [], wrongString = [], hurryString = [];

    /// <summary>Something has been dropped since the question opened, so that nobody needs to hurry.</summary>
    [NotStored] public bool firstDragged;

    /// <summary>The guest has what it wants.</summary>
    [NotStored] public bool thanked;

    int complaints;

    /// <summary>The face that shows.</summary>
    [NotStored] public Node? sayingCharacter;

    Node Content => Node["content"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("content")?.Child("character") is not { } guests || guests.Children.Count < problems.Length)
            yield return "a guest in \"content/character\" for each question";
        else
            foreach (var lack in guests.Children.Without("normal", "angry", "thank")) yield return lack;
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PreviousQuestion() => AskAnew(Math.Max(0, questionNum - 1));

    public override void Refresh()
    {
        Buttons(false);
        AskAnew(questionNum);
    }

    void AskAnew(int question)
    {
        Depart();
        Ask(question);
        SplitAnswer();
    }

    protected override void TellQuestion()
    {
        (firstDragged, thanked) = (false, false);
        Face("normal");
        InitCards();
        base.TellQuestion();
        Run(HurryRoutine());
    }

    /// <summary>After seven seconds without a drop the guest urges. The clock runs on when another question comes.</summary>
    public Steps HurryRoutine()
    {
        yield return Patience;
        // Nobody falls into a question that is still being asked.
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        if (firstDragged || Current is null) yield break;
        Face("angry");
        yield return Narrate(hurryString[questionNum], hurryClip[questionNum], cut: false);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        canClick = false;
        var (mine, question) = (Round, questionNum);
        (firstDragged, thanked) = (true, true);
        Face("thank");
        if (dropt.Child("right") is { } served)
        {
            served.Show();
            served.Children.ShowOnly(question);
        }
        dragt.Get<CardItem>()?.GotoInitPos();
        dragt.Hide();
        Node.Child("then")?.Children.ShowOnly(question);
        yield return Narrate(rightString[question], rightClip[question]);
        if (mine == Round) Buttons(true);
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, question, complaint) = (Round, questionNum, ++complaints);
        firstDragged = true;
        Face("angry");
        yield return Narrate(wrongString[question], wrongClip[question]);
        // Another wrong card in the meantime is complained about first.
        if (mine == Round && !thanked && complaint == complaints) yield return Narrate(hurryString[question], hurryClip[question]);
    }

    void Face(string look)
    {
        ClearContent();
        sayingCharacter = Content["character"][questionNum].Child(look);
        sayingCharacter?.Show();
    }

    /// <summary>Nobody is there any more, and nothing is on the table.</summary>
    public void ClearContent()
    {
        Node.Child("then")?.Children.ShowOnly(-1);
        foreach (var guest in Content["character"].Children) guest.Children.ShowOnly(-1);
        if (Content.Child("table")?.Child("right") is not { } served) return;
        served.Children.ShowOnly(-1);
        served.Hide();
    }

    /// <summary>Cards that were given away are back.</summary>
    public void InitCards()
    {
        foreach (var card in dragItemList) card.Show();
    }

    protected override void OnFrame()
    {
        if (sayingCharacter?.Child("mouth")?.Get<CharAnim>() is { } mouth) (mouth.isStop, mouth.Enabled) = (!_audioSource.IsPlaying, _audioSource.IsPlaying);
    }
}

/// <summary>A guest: the question and its answer, what is said to a right, a wrong and a late card, and how the guest enjoys the right one.</summary>
public sealed record Guest(string Who, string Asks, string Wants, string Thanks, string Complains, string Urges, Pose Enjoys = Pose.Hold, float Size = 1);

static class GuestTable
{
    /// <summary>What each guest does with it fills the stage while they say thank you.</summary>
    public static Node Then(this Node scene, params IEnumerable<Node> pages)
    {
        scene.Get<HurriedGuests>()!.Node.Add(Named("then", AsOne(pages.Select(Later)))).Touchable = false;
        return scene;
    }

    /// <summary>Where the guests are served, and the middle of what holds the goods, two rows of three.</summary>
    public const float TableX = -190, GoodsX = 510, GoodsY = 30;

    /// <summary>Guests come in one after the other, and what they may want stands in two rows beside them.</summary>
    /// <param name="furniture">What else is there: a table, and something behind the goods.</param>
    public static Node Serving(HurriedGuests part, IReadOnlyList<Node> furniture,
        IReadOnlyList<(string Name, Sprite Picture)> goods, params IReadOnlyList<Guest> guests)
    {
        const float size = 230;
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        part.problems = [.. guests.Select(g => g.Who.Asks(g.Asks, $"{g.Wants},table"))];
        (part.rightString, part.rightClip) = ([.. guests.Select(g => g.Thanks)], [.. guests.Select(g => Spoken(g.Thanks, g.Who))]);
        (part.wrongString, part.wrongClip) = ([.. guests.Select(g => g.Complains)], [.. guests.Select(g => Spoken(g.Complains, g.Who))]);
        (part.hurryString, part.hurryClip) = ([.. guests.Select(g => g.Urges)], [.. guests.Select(g => Spoken(g.Urges, g.Who))]);
        part.dragItems = [.. goods.Select(g => new Card { _identifier = g.Name })];
        part.dragItemList = [.. goods.Select(g => Group(g.Name, 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(g.Picture, 0, 0, size)))];
        Sprite PictureOf(string name) => goods.First(g => g.Name == name).Picture;
        // The whole guest takes the card, and so does the table.
        var table = Group("table", -420, -60, 860, 700, new Shape { Color = Color.Clear },
            Later(Group("right", TableX + 420, Ground + 360, 0, 0,
                guests.Select(g => Holds(g) || g.Enjoys == Pose.Jump ? AsOne() : g.Enjoys == Pose.Cheer ? Pic(PictureOf(g.Wants), 0, 0, 210).Leaves(1.5f) : Pic(PictureOf(g.Wants), 0, 60, 380, new Springy())))));
        part.slotItems = [new() { _identifier = "table" }];
        part.slotItemList = [table];
        return Scene(part, Group("furniture", 0, 0, World.Width, World.Height, furniture),
            Group("content", 0, 0, World.Width, World.Height, Group("character", 0, 0, World.Width, World.Height, guests.Select(Faces)), table),
            Group("goods", 0, 0, World.Width, World.Height,
                part.dragItemList.Select((card, i) => Group("place", Where(i, 0).X, Where(i, 0).Y, size, size, new MovesWithQuestions { At = [.. guests.Select((_, q) => (Vector2?)Where(i, q))] }, card))));

        // Each guest finds them in other places.
        static Vector2 Where(int good, int question)
        {
            var place = ((question % 2 == 0 ? good : 5 - good) + question * 2) % 6;
            return new(GoodsX + (place % 3 - 1) * 255, GoodsY + (place < 3 ? 150 : -150));
        }

        Node Faces(Guest guest)
        {
            const float x = -660, outside = -1150;
            Node Look(string name, Pose pose, Feeling feeling, Sprite? holds = null, Sprite? wears = null) =>
                Later(Group(name, 0, 0, World.Width, World.Height, Friend(guest.Who, x, pose, guest.Size, holds: holds, wears: wears).Feels(feeling)));
            return Group(guest.Who, 0, 0, World.Width, World.Height,
                Later("normal", Group("", 0, 0, World.Width, World.Height, Friend(guest.Who, outside, Pose.Stand, guest.Size).Walks(x))),
                Look("angry", Pose.Think, Feeling.Angry),
                Look("thank", guest.Enjoys, Feeling.Happy,
                    Holds(guest) ? PictureOf(guest.Wants) : null, guest.Enjoys == Pose.Jump ? PictureOf(guest.Wants) : null));
        }

        // Who jumps wears it, and who cheers makes it disappear. For all others it stands on the table.
        static bool Holds(Guest guest) => guest.Enjoys is Pose.Hold or Pose.Eat or Pose.Drink;
    }
}
