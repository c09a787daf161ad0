/*
 * Builds the last scene, ten photos with a gapped sentence each, in two rounds of five.
 * SentenceBoards.OnPages makes boards for one set of four cards, but the sentences need eight
 * words. So V8 first lets it build everything from the first four words, and then changes the
 * result: it renames the answers of the second round to fit the cards, and gives each card a
 * second back with its other word. WithCounter wraps the finished quiz last.
 */
namespace Kestova.Camps;

// Ten photos, and each says what somebody could do, or what happened then.
public sealed partial class C8_L18
{
    /// <summary>
    /// The pairs in words say which two words share a card. No word may stand in both columns, or
    /// the renaming below would catch an answer twice. The gaps of the first five sentences use
    /// only the left column, those of the last five only the right, so a sentence can't move to the
    /// other half alone.
    /// </summary>
    public Node V8()
    {
        (string First, string Second)[] words = [("could", "cried"), ("couldn't", "crawled"), ("was", "drank"), ("were", "sang")];
        (Node Page, Node Then, string Line, string Reply)[] asked =
        [
            (Page(Place.Beach, Jun(-160, Pose.SitOnTheGround, 2.3f), Pic("🌊", 400, -130, 520)), Page(Place.Beach, Jun(0, Pose.Cheer, 1.3f, -230), Pic("🛟", 0, -130, 560), Flat("water", 0, -400, 2000, 330, "#5CC4F0C0", 0)),
                "He needed a rubber ring, because he [couldn't] swim.", "He couldn't swim, but he could float."),
            (Page(Place.Bathroom, Girl(-380, Pose.Shoulders, 1.9f).Feels(Feeling.Surprised), Pic("🪞", 300, 40, 700).Floating(), Girl(300, Pose.Shoulders, .75f).Feels(Feeling.Surprised).At(300, -170).Floating()), Page(Place.Bathroom, Girl(-380, Pose.Cheer, 1.9f), Pic("🪞", 300, 40, 700).Floating(), Girl(300, Pose.Cheer, .75f).At(300, -170).Floating()),
                "There was a girl in the mirror! Mei [was] surprised.", "She was her own best friend."),
            (Page(Place.Farm, AsOne(Pic("🥚", 200, -80, 560), Stroke("M -110 0 L -50 44 L 0 -30 L 52 40 L 110 -10", 14, "#8A5B3E").At(200, -40), Pic("👀", 200, -130, 130)).Wobbles(4, .3f), Friend("🐔", -420, Pose.Sleep, 1.2f)),
                Page(Place.Farm, Pic("🐣", 200, -80, 520), Friend("pip", -300, Pose.Jump, 1.3f)),
                "Nobody helped, because she [could] do it alone.", "Pip could open her own door."),
            (Page(Place.Forest, Friend("owl", 0, Pose.Stand, 1.3f), Friend("bear", -600, Pose.Sleep, 1), Friend("rabbit", 620, Pose.Sleep, 1)), Page(Place.Forest, Friend("owl", 0, Pose.Dance, 1.3f), Pic("🥁", -560, -170, 360), Friend("bear", 600, Pose.Ears, 1.05f)),
                "Owl was wide awake, but the others [were] asleep.", "Owl was never like other owls."),
            (Page(Place.Room, Friend(Baby, -420, Pose.Pull, 1.7f).Dressed("#3DAE8B").AtIt(), Pic("🎸", 260, 0, 760)), Page(Place.Room, Pic("🎸", 60, -60, 900).Turned(-50), Friend(Baby, 60, Pose.Sleep, 1, -190).Dressed("#3DAE8B"), Pic("💤", 330, 260, 230)),
                "It was bigger than he was. He [couldn't] lift it.", "He couldn't, so he slept on it."),
            (Page(Place.Kitchen, Jun(-430, Pose.Crawl, 2), Pic("🍪", 230, -200, 330), Pic("🍪", 500, -200, 330)), Page(Place.Kitchen, Jun(-60, Pose.Cheer, 1.7f, wears: Nappy), Pic("🍪", -130, 390, 180), Pic("🍪", 10, 400, 180)),
                "On hands and knees he [crawled] to the biscuits.", "He crawled home with two in his nappy."),
            (Page(Place.Bedroom, Girl(-260, Pose.SitOnTheGround, 2.1f).Feels(Feeling.Yummy), Pic("plain-bowl", 300, -220, 330), Pic("💧", 480, -320, 90)).Bare(), Page(Place.Bedroom, Girl(-360, Pose.Beg, 1.9f), Jun(300, Pose.Drink, 1.9f, holds: "🍼")).Bare(),
                "It was full a minute ago. She [drank] it all.", "She drank it and looked at mine."),
            (Page(Place.Bedroom, Oval(-160, -385, 900, 130, "#A9DEFF", "#6FBEF0"), Friend("bear", -160, Pose.Hold, 1.3f, holds: "🧻").Feels(Feeling.Sad), Pic("💧", 330, -230, 170)).Bare(), Page(Place.Bedroom, Pic("🧸", 0, -230, 360), Friend("bear", 0, Pose.SitOnTheGround, 1.3f, -130).Feels(Feeling.Surprised)).Bare(),
                "Big tears fell on the floor. He [cried] all day.", "He cried, and then he sat on Teddy."),
            (Page(Place.Meadow, Friend(Baby, -430, Pose.Crawl, 1.9f).Dressed("#A9ADB8"), Pic("🕳️", 330, -250, 660)), Page(Place.Cave, Friend("rabbit", 330, Pose.Drink, 1.15f, holds: "☕"), Friend(Baby, -330, Pose.SitOnTheGround, 1.6f).Dressed("#A9ADB8")),
                "The rabbit hole was just wide enough. He [crawled] in.", "He crawled in, and Rabbit made tea."),
            (Page(Place.Farm, Friend("fox", -330, Pose.Hold, 1.2f, holds: "📜"), Friend("🐄", 330, Pose.Stand, 1.1f)), Page(Place.Farm, Friend("fox", -330, Pose.Sing, 1.2f), Pic("🎶", 0, 260, 260), Friend("🐄", 330, Pose.Shout, 1.1f), Says("Stop!", 330, 300, 330)),
                "It was a very long song. He [sang] all of it.", "He sang until the cow said stop."),
        ];
        var part = new C8_L18_V8();
        // The loops below read the problems, slots and cards of part, so this call must come
        // before them.
        var quiz = SentenceBoards.OnPages(part, Place.Garden, [.. words.Select(w => w.First)], [.. asked.Select(a => (a.Page, (Node?)a.Then, a.Line, a.Reply))]);
        // From the sixth sentence on the same three cards show other words.
        foreach (var (problem, slot) in part.problems.Zip(part.slotItemList))
            foreach (var (first, second) in words)
                if (slot.Child(second) is { } word)
                {
                    // The card keeps its first name even when it shows its second word. For the
                    // sixth sentence the slot's child "crawled" becomes "couldn't", the name that
                    // goes with that card. Slots without a child of the second name stay as they
                    // are.
                    word.Name = first;
                    problem._answer = $"{first},gap";
                }
        foreach (var (card, (first, second)) in part.dragItemList.Zip(words))
        {
            // The word moves from the face to the back, so that it goes away together with that
            // back. An empty "face" takes the old one's place, and the name can still be found.
            card["face"].Destroy();
            card.Add(Group("face", 0, 0, 0, 0));
            card["back"].Add(Word(first));
            // Brings its own white shape, since it stands in for the whole first back and not just
            // for the word.
            card.Add(Later("back1", new Node { With = { new Shape { Color = Color.White, Radius = 44, Shadow = 10 }, Word(second) } }.Fill()));
            card.Add(Later("right1", RightMark(card.Width, card.Height)));

            // Hides the type Word inside this loop. The text is kept 30 narrower than the card.
            Node Word(string text) => Text(text, 62, 0, 0, card.Width - 30, weight: 800);
        }
        // Needs the same quiz and part that were changed above.
        return WithCounter(quiz, part, View(Place.Kitchen, Mood.Evening, 1.2f, 0, 40,
            Friend("grandpa", -600, Pose.Shrug, 1, -400, wears: Noodles), Friend("jun", -200, Pose.Cheer, 1, -400, wears: Noodles), Friend("mei", 200, Pose.Laugh, 1, -400, wears: Noodles), Friend("mum", 620, Pose.Shoulders, 1, -400, wears: Noodles)))
            .Ends("mum", "And who could eat these with chopsticks? Nobody!");
    }
}
