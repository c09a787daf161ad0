namespace Kestova.Camps;

/// <summary>The test of camp 3: from the farm up into the sky, through the jungle, and back to a table for everyone.</summary>
public sealed class C3_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 3 test", "🏆");

    static Word Find(string text, Sprite picture, string question) => new(text, picture, "", question);

    public Node V0() => Test(
        Farm(),
        WithIntro(TestFind(
        [
            Find("moon", "🌕", "It's round, and we can see it at night. Where is the moon?"), Find("rocket", "🚀", "It can fly to the moon. What is it?"), Find("plane", "✈️", "A pilot can fly it. What is it?"), Find("owl", "🦉", "Who is awake at night? Hoo, hoo!"), Find("star", "⭐", "It's small and yellow. Find the star."),
        ], Place.Hills).In(Mood.Evening), "Look up! What is in the sky?"),
        On(Place.Street, TestCards(
        [
            Find("bike", "🚲", "It has two wheels. What is it?"), Find("train", "🚂", "It's long, and it goes through a tunnel."), Find("fire engine", "🚒", "It's red, and it has a lot of water. What is it?"), Find("taxi", "🚕", "It's yellow. What is it?"), Find("canoe", "🛶", "It isn't on the road. It's on the river!"),
        ], "Beep, beep! What can you ride?")),
        On(Place.Meadow, TestYesNo(
            ("🐝", "Can it fly?", true, "Yes, a bee can fly."), ("🐘", "Can it fly?", false, "No, it can't. It's too heavy!"), ("🚁", "Can it fly?", true, "Yes, a helicopter can fly."), ("🐟", "Can it run?", false, "No, it can't. It can swim."), ("🐸", "Can it jump?", true, "Yes, a frog can jump."))),
        TestFind(
        [
            Find("lion", "🦁", "Who can say: Roar?"), Find("giraffe", "🦒", "Who is very tall?"), Find("crocodile", "🐊", "Who is green, with lots of teeth?"), Find("zebra", "🦓", "Who has black and white stripes?"), Find("monkey", "🐒", "Who can jump from tree to tree?"), Find("parrot", "🦜", "Who is red and can fly?"),
        ], Place.Forest),
        TestFind(
        [
            Find("slide", "🛝", "Up, and then down, whee! What is it?"), Find("swing", "swing", "It has two ropes. Where is the swing?"), Find("bucket", "🪣", "Where is the blue bucket?"), Find("sand", "sand", "We can build a castle with it. What is it?"), Find("helmet", "⛑️", "You need it on your head when you ride a bike."),
        ], Place.Park),
        Letters(),
        Hiding(),
        On(Place.Zoo, TestDrag(("The panda is hungry! Give it the bamboo.", "bamboo", "🎋", "panda", "🐼"), ("The lion wants some meat.", "meat", "🥩", "lion", "🦁"), ("Who can eat the carrot? Give it to the rabbit.", "carrot", "🥕", "rabbit", "🐰"), ("Give the bear some honey.", "honey", "🍯", "bear", "🐻"))),
        On(Place.LivingRoom, WithIntro(TestCount(("Tap all the plates.", "plate", 4), ("Tap all the forks.", "fork", 3), ("Now tap all the glasses.", "glass", 3), ("And the napkins!", "napkin", 2)), "Our friends are coming! What is on the table?")));

    static Node Farm()
    {
        (string Line, string Name, Sprite Picture, string Place, Node Looks)[] animals =
        [
            ("Put the duck on the lake.", "duck", "🦆", "lake", Pill("lake", 0, -20, 370, 210, "#58BFFF")), ("Put the pig in the mud.", "pig", "🐖", "mud", Pill("mud", 0, -20, 370, 210, "#8A5A3C")),
            ("Put the hen in the nest.", "hen", "🐔", "nest", Pic("🪹", 0, -20, 330)), ("Put the horse in the barn.", "horse", "🐎", "barn", Pic("🛖", 0, 10, 360)),
        ];
        var part = new C3_L25_V1 { isRelated = true };
        part.cards = [.. animals.Select((a, i) => DragCard(a.Name, 215, 215, a.Picture).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        part.itemTranforms = [.. part.cards.Select((c, i) => Home(c.Node, -480 + (i * 3 + 1) % 4 * 320, -235))];
        // Fox is glad about each of them.
        part._relatedParent = Group("glad", 0, 0, World.Width, World.Height, new[] { Pose.Wave, Pose.Point, Pose.Cheer, Pose.Think }.Select((pose, i) => i == 0 ? Friend("fox", 820, pose, .72f) : Later(Friend("fox", 820, pose, .72f))));
        Node[] places = [.. animals.Select((a, i) => Group(a.Place, -730 + i * 400, 70, 390, 380, new Shape { Color = Color.Clear }, a.Looks, Group("gap", 0, -10, 200, 200, new Slot { acceptedItemType = part.cards[i].itemType })))];
        return WithIntro(Asked(part, [.. animals.Select(a => a.Line)], [new Backdrop(Place.Hills), Pill("meadow", 0, -140, 2500, 820, "#7FCB63"), .. places, part._relatedParent, .. part.itemTranforms]), "Good morning on the farm! Can you help us?");
    }

    // A picture, and the letter with which its word begins.
    static Node Letters()
    {
        (string Letter, string Word, Sprite Picture)[] words = [("t", "tent", "⛺"), ("n", "nest", "🪺"), ("r", "robot", "🤖"), ("z", "zebra", "🦓"), ("w", "window", "🪟"), ("y", "yacht", "🛥️")];
        var part = new TestOneTapPart { isRelated = true };
        part.CardList = [.. words.Select((w, i) =>
        {
            var card = CardNode(w.Letter, 205, 205, -350 + i * 5 % 6 * 225, -170);
            card["face"].ShowFace(null, w.Letter);
            card["face"]["text"].Get<Label>()!.FontSize = 130;
            return card.Calls(part.OnCardClick, i);
        })];
        part._relatedParent = Group("words", 0, 0, 0, 0, words.Select(w => Later(Panel(w.Word, 210, 185, 440, 420, Color.White, Pic(w.Picture, 0, 0, 330, new Springy())))));
        return WithIntro(Asked(part, [.. words.Select(w => $"{char.ToUpperInvariant(w.Word[0])}{w.Word[1..]}. Which letter comes first?")], [new Backdrop(Place.Classroom), Friend("owl", -690, Pose.Point), .. part.CardList, part._relatedParent]), "Now some letters!");
    }

    static Node Hiding()
    {
        (string Where, Sprite Thing, float X, float Y, bool IsBehind)[] spots =
            [("in the box", "📦", 0, 95, true), ("under the umbrella", "⛱️", -20, -95, false), ("behind the stone", "🪨", 100, 65, true), ("on the chair", "🪑", -15, 40, false), ("under the table", "table", 0, -70, false)];
        var part = new TestOneTapPart();
        part.CardList = [.. spots.Select((s, i) =>
        {
            Node thing = Pic(s.Thing, 0, -20, 260), pip = Pic("🐥", s.X, s.Y, 130);
            return Panel(s.Where, -720 + i * 2 % 5 * 360, 60, 330, 400, Color.White, [RightMark(330, 400), .. s.IsBehind ? new[] { pip, thing } : [thing, pip], WrongSign(180)]).Calls(part.OnCardClick, i);
        })];
        return WithIntro(Asked(part, [.. spots.Select(s => $"Pip is {s.Where}. Find her!")], [new Backdrop(Place.Park), .. part.CardList]), "Ready or not, here we come! Where is Pip?");
    }
}
