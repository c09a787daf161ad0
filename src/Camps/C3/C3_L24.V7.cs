/*
 * Plays a yes-or-no game: three told pages explain it, then nine statements are judged with two
 * buttons. V7 turns its two arrays into parallel lists, so a statement's index finds its picture
 * in itemsList and its answer in rightAnswersList, while problems holds the told lines first and
 * intersectionNo says how many they are. Seen builds a picture in two states, before the reply and
 * after it, and the buttons call ClickYesNoBtn.
 */
namespace Kestova.Camps;

// Each sentence has a page, and whatever is answered, the page shows what is true.
public sealed partial class C3_L24
{
    /// <summary>
    /// In Seen the later "truth" group stands in for the waiting scene through Instead, so whatever
    /// should stay visible must be drawn again among the truth pieces, as the fox on his bike is.
    /// Both go through Nearer and so have the same scale. Its shift of 19 keeps the ground still:
    /// feet at -190 come to -190 * 1.1 + 19 = -190.
    /// </summary>
    public Node V7()
    {
        (string Line, Node Page)[] told =
        [
            ("We are all in the playground. Let's play a game!", View(Place.Playground, 1.2f, 0, 60,
                Friend("rabbit", 110, Pose.Cheer, .7f, -120).Floating().Bobs(0, 70, .3f).Bobs(0, 70, 1.2f),
                Friend("🐁", -130, Pose.Run, .7f, -200),
                Friend("mei", -560, Pose.Beckon, 1.15f, -400).FacingRight(),
                Friend("jun", 560, Pose.Throw, 1.15f, -400, "🎲"))),
            ("I say something, and you say yes or no.", View(Place.Playground, 1.8f, 300, 60,
                Friend("jun", -330, Pose.Cheer, 1.2f, -430),
                Pic("👍", -640, 160, 280).Bobs(0, 50, 1.4f).Bobs(0, 50, 2.1f),
                Friend("bear", 350, Pose.Refuse, 1.2f, -430).Looks(-8),
                Pic("👎", 730, 160, 280).Bobs(0, -50, 2.3f).Bobs(0, -50, 2.9f))),
            ("Look and listen carefully!", View(Place.Playground, 1.7f, -300, 60,
                Friend("owl", -380, Pose.UseATelescope, 1.25f, -430),
                Friend("rabbit", 400, Pose.Listen, 1.35f, -430))),
        ];

        // What waits there, and what comes in its place when the reply is heard.
        static Node Seen(string name, Place place, Mood hour, float zoom, Node waits, params IEnumerable<IPiece?> truth) => Group(name, 0, 0, World.Width, World.Height,
            Landscape(new(place, hour), zoom * 1.15f, 0, 110),
            Nearer(waits),
            Later("truth", Nearer([new Instead { of = waits }, .. truth])));
        // They stand where they stood, and are larger.
        static Node Nearer(params IEnumerable<IPiece?> seen) => AsOne(seen).Sized(1.1f).At(0, 19);
        (string Line, Node Picture, bool IsSo, string Truth)[] asked =
        [
            ("Fox can ride a bike.", Seen("bike", Place.Park, Mood.Day, 1.4f,
                Bike.Ridden("fox", 0, 10, 470),
                Bike.Ridden("fox", 0, 10, 470).Turns(28, 0, .5f).Moves(50, 50, 0, .5f),
                Friend("🐁", 560, Pose.Cheer, .9f, -190)), true, "Fox can ride a bike."),
            ("Cat has a banana.", Seen("cat", Place.Party, Mood.Evening, 1.1f,
                Friend("🐱", 0, Pose.Hold, 1.15f, -200, "🍌").Feels(Feeling.Surprised),
                Friend("🐱", -200, Pose.Hold, 1.15f, -200, "🍌").Feels(Feeling.Laughs),
                Friend("🐵", 330, Pose.Hold, 1.05f, -200, "🐟").Feels(Feeling.Surprised)), true, "Cat has a banana, and Monkey has her fish."),
            ("The bird is under the tree.", Seen("tree", Place.Meadow, Mood.Day, 1.5f,
                AsOne(Pic("🌳", 0, 130, 820), Friend("🐦", 10, Pose.Stand, .75f, 90).Floating()),
                Pic("🌳", 0, 130, 820).Wobbles(4, .1f).Wobbles(4, .8f),
                Friend("🐦", 10, Pose.Cheer, .9f, 60).Floating(),
                Friend("🐁", -430, Pose.Push, 1, -190).AtIt().FacingRight(), Pic("💦", -560, 130, 190).Comes(.3f), Pic("🎵", 330, 300, 150).Comes(.3f)), false, "The bird is in the tree."),
            ("A panda can fly.", Seen("panda", Place.Hills, Mood.Day, 1.4f,
                AsOne(Friend("panda", 0, Pose.SitOnTheGround, 1.15f, -190).Feels(Feeling.Tired), Friend("🐦", -430, Pose.Fly, .7f, 130).Floating()),
                Friend("panda", 0, Pose.SitOnTheGround, 1.15f, -190, "bamboo").Feels(Feeling.Chews),
                AsOne(new[] { 310, 470, -330 }.Select(x => Pic("bamboo", x, -30, 330).Comes(.2f))),
                Friend("🐦", -480, Pose.Cheer, .6f, -170)), false, "A panda can't fly, but it can eat all day."),
            ("Fox's eyes are closed.", Seen("fox", Place.Garden, Mood.Night, 1.6f,
                Friend("fox", -230, Pose.Walk, 1, -200).FacingRight().Feels(Feeling.Asleep),
                Friend("fox", -230, Pose.Walk, 1, -200).FacingRight().Feels(Feeling.Asleep).Moves(-30, -200, .1f, .8f),
                Pic("🎂", 430, -20, 440)), true, "Fox's eyes are closed. He can't see the cake!"),
            ("The elephant is small.", Seen("elephant", Place.Jungle, Mood.Day, 1.3f,
                AsOne(Friend("🐘", -60, Pose.Stand, 1.5f, -200), Friend("🐁", 600, Pose.Stand, .6f, -190)),
                // The more they say so, the bigger it gets.
                Pic("elephant sprays", -60, 60, 560).Grows(1.75f, .1f, 1.1f).Moves(-60, 190, .1f, 1.1f),
                Friend("🐁", 660, Pose.Fall, .6f, -190)), false, "The elephant is big. The mouse is small."),
            ("Fox has two coins.", Seen("coins", Place.Farm, Mood.Day, 1.4f,
                AsOne([Friend("fox", -430, Pose.Dig, 1, -190).FacingRight(), .. SideBySide(3, 270).Select(x => Pic("🪙", x + 330, -80, 240))]),
                IceCreamStall().Sized(.75f).At(390, 60),
                Friend("fox", -170, Pose.Eat, 1, -190, "🍦").Feels(Feeling.Yummy)), false, "Fox has three coins. That's enough for ice cream!"),
            // Only heard: Bear sits behind the bush.
            ("Listen! It's a drum.", Seen("drum", Place.Garden, Mood.Evening, 1.5f,
                Near("bush", 0, 60, 850),
                Friend("bear", 0, Pose.Drum, 1.05f, -200)), true, "Boom, boom! It's a drum."),
            ("We can lick ice cream.", Seen("ice cream", Place.Playground, Mood.Day, 1.6f,
                AsOne(
                    Friend("rabbit", -350, Pose.Beg, 1.05f, -200).FacingRight().Feels(Feeling.Yummy),
                    Friend("fox", 350, Pose.Beg, 1.05f, -200).Feels(Feeling.Yummy),
                    Pic("🍦", 0, 110, 680)),
                Pic("🌞", 640, 360, 300),
                Friend("rabbit", -350, Pose.Beg, 1.05f, -200).FacingRight().Feels(Feeling.Yummy),
                Friend("fox", 350, Pose.Beg, 1.05f, -200).Feels(Feeling.Yummy),
                Pic("🍦", 0, 110, 680).Grows(.5f, .2f, 2).Moves(0, -20, .2f, 2)), true, "We can lick ice cream. Quick, the sun is hot!"),
        ];
        // A true statement gets 0 and a false one 1, the same numbers that the Yes and No buttons
        // pass on. The nine statements give 0, 0, 1, 1, 0, 1, 1, 0, 0. The told pages have no
        // entry here, so a position in problems is larger by 3.
        var part = new C3_L24_V7 { intersectionNo = told.Length, rightAnswersList = [.. asked.Select(a => a.IsSo ? 0 : 1)] };
        part.problems = [.. told.Select(t => Ask(t.Line)), .. asked.Select(a =>
        {
            // These are the replies to the button pressed, not the answer itself. For "A panda can
            // fly." yes is "Look again! A panda can't fly, but it can eat all day." and no is the
            // same truth after "You are right!" The drum can only be heard, so its line, the one
            // that starts with "Listen", asks to listen again instead of to look.
            var (yes, no) = a.IsSo ? ($"Yes! {a.Truth}", $"{(a.Line.StartsWith("Listen") ? "Listen" : "Look")} again! {a.Truth}") : ($"Look again! {a.Truth}", $"You are right! {a.Truth}");
            // The reply to No travels through Ask, the reply to Yes in the extra fields. Its text
            // and its speech come from the same string, so that what is heard matches what is
            // written.
            var question = Ask(a.Line, "", no);
            (question._extraQuestion, question._extraAudio) = (yes, Spoken(yes));
            return question;
        })];
        part.itemsIntroList = [.. told.Select(t => t.Page)];
        foreach (var item in part.itemsIntroList[1..]) item.Hide();
        part.introPanel = new Node("told") { With = { part.itemsIntroList } }.Fill();
        part.itemsList = [.. asked.Select(a => a.Picture)];
        // Only the first picture is visible at the start. The list needs at least one entry, since
        // [1..] throws on an empty one.
        foreach (var item in part.itemsList[1..]) item.Hide();
        // The white frame is 15 larger than the button on each side, 450 by 175 against 420 by
        // 145, and can't be touched, so taps still reach the button. Add gives back the frame,
        // hence the step to Parent before Calls: the handler belongs to the button, and the button
        // is what Answer returns.
        Node Answer(string word, Sprite picture, float x, Color colour, int index) => TextButton(word, word, x, -278, 420, 145, colour, picture: picture)
            .Add(Later(Group("right", 0, 0, 450, 175, new Shape
            {
                Color = Color.Clear,
                Radius = 88,
                Border = 14,
                BorderColor = Color.White,
                Touchable = false,
            }))).Parent!.Calls(part.ClickYesNoBtn, index);
        part.btnTransList = [Answer("Yes", "👍", -320, Color.Green, 0), Answer("No", "👎", 320, Color.Red, 1)];
        // Both notes begin hidden. Only the first carries the drum roll, so that two notes don't
        // sound it twice.
        Node Note(Sprite picture, float x) => Later(Figure(picture, x, 350, 190).Turns(14, .3f, .4f).Turns(-14, 1, .5f).Turns(10, 1.8f, .5f));
        (part.soundAni_0, part.soundAni_1) = (Note("🎵", -400).Sounds("fx:drumroll", 2), Note("🎶", 400));
        part.quizPanel = Later(new Node("asked") { With = { part.itemsList, part.btnTransList, part.soundAni_0, part.soundAni_1 } }.Fill());
        // The sign is stored in part and added to the scene in one step, after both panels, so
        // that it is drawn over them.
        return On(Place.Playground, Scene(part, part.introPanel, part.quizPanel, part.wrongSign = WrongSign(150)));
    }
}
