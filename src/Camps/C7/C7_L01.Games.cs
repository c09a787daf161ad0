/*
 * Builds the scenes of two games from lists of content; the parts created here, C7_L01_V4 and
 * C7_L01_V8, then run them. V4 first shows a page for each word with its sentence, then asks five
 * questions, each with a picture that follows the answer. V8 has ten words spelled from one set of
 * letter cards. There the part writes into one hidden label, and small components read it in each
 * frame to fill the letter places and to change the picture when the word is whole.
 */
using static Kestova.Camps.Habits;

namespace Kestova.Camps;

// What everybody needs in the morning, and ten words from one breakfast.
public sealed partial class C7_L01
{
    static Node Close(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.5f, 0, 60, with);

    public Node V4()
    {
        // The name matters: each question below has as its answer the name of one spot on its own
        // page, and the other spot is the wrong choice. Renaming a spot therefore means changing
        // the answers that use it.
        static Node Thing(string name, Sprite picture, float x) => Spot(name, x, -70, 480, 520, Pic(picture, x, -90, 500), []);
        const string hint = "Careful! The last one is the opposite.";
        // The hint comes before the question with this number, counted from 0 and with the looking
        // pages included. If each word has one look and one question, five words take 0 to 4 for
        // the looks and 5 to 9 for the questions, so 2 * 5 - 1 = 9 is the last one. Adding a
        // question without a word, or a word without a question, moves the hint away from "never",
        // to which it belongs.
        var part = new C7_L01_V4
        {
            intermediateIdxForFinalContent = 2 * Words.Length - 1,
            intermediateFinalContent = hint,
            intermediateFinalClip = Spoken(hint, "mei"),
        };
        // Each question carries its page, the line for the right answer and, in Then, the view
        // that goes with that line. Where many things come, the index sets them apart in time: the
        // eight shoes get .1 + i * .15, from .1 for the first to 1.15 for the last.
        return AskOnPages(part, Place.Bathroom, "jun",
            new QuestionPage("Who is so dirty? She must …", "have a shower", Page(Place.Bathroom,
                Pic("muddy elephant stands", -560, -60, 720), Spot("have a shower", 80, 60, 480, 560, Pic("🚿", 80, 60, 520).Floating(), []), Thing("shave", "🪒", 640)),
                "Now she's clean, and the bathroom is full of water!")
                .Then(Close(Place.Bathroom, [Pic("🚿", 60, 400, 330).Floating(), .. Drops(-130), Friend("🐘", -130, Pose.Cheer, 1.9f), Pic("🫧", -700, 130, 330).Floating().Comes(.4f), Pic("🫧", 600, 100, 360).Floating().Comes(.7f), Flat("water", 0, -480, 1960, 300, "#58BFFFC0", 0), Pic("rubber-duck", 560, -250, 260).Floating().Bobs(0, 30, .2f)])),
            new QuestionPage("Dad has a beard like a hedgehog. He must …", "shave", Page(Place.Bathroom,
                Friend("dad", -620, Pose.Stand, 1.05f).OnFace(Pic("🦔", 0, 0, 0), .36f, .8f), Thing("lipstick", "💄", 0), Thing("shave", "🪒", 600)),
                "It was a hedgehog!")
                .Then(Close(Place.Bathroom, Friend("dad", -430, Pose.Shrug, 1.2f).Feels(Feeling.Surprised), Friend("🦔", 330, Pose.Wave, 1.7f))),
            new QuestionPage("Pip wants a red mouth, too. What does she take?", "lipstick", View(new(Place.Bathroom), 1.4f, 300, 0,
                Friend("pip", -600, Pose.Stand, 1.3f), Thing("lipstick", "💄", 0), Thing("shave", "🪒", 600)),
                "Kisses for everybody!")
                .Then(Close(Place.LivingRoom, Friend("pip", -400, Pose.Cheer, 1.5f).Painted(.18f), Friend("bear", 380, Pose.Shoulders, 1.25f).OnFace(AsOne(Pic("💋", -120, 60, 120), Pic("💋", 110, 10, 110), Pic("💋", 20, 150, 100)), 0, 0))),
            new QuestionPage("Jun eats an egg every day. Which word is that?", "always", Page(Place.Kitchen,
                Friend("jun", -640, Pose.Eat, 1.2f, holds: "🥚"), Week("always", Always, 0), Week("never", Never, 610)),
                "The hen is always busy.")
                .Then(Close(Place.Farm, AsOne(InRows(7, 4, 230, 190, 330, -190).Select((at, i) => Pic("🥚", at.X, at.Y, 200).Floating().Comes(.1f + i * .12f))), Friend("🐔", -430, Pose.Cheer, 1.6f).Feels(Feeling.Tired))),
            new QuestionPage("Do fish wear shoes?", "never", Page(Place.UnderSea,
                Pic("🐠", -640, 60, 480), Pic("👟", -640, -290, 260), Week("always", Always, 0), Week("never", Never, 610)),
                "Fish never do. But the octopus needs eight!")
                .Then(Close(Place.UnderSea, Friend("🐙", -60, Pose.Cheer, 1.6f, -330), AsOne(SideBySide(8, 225).Select((x, i) => Pic("👟", x, -330, 230).Floating().Comes(.1f + i * .15f))), Pic("🐠", 700, 230, 330))))
            .LooksFirst([.. Words.Zip(Explained(), (word, page) => (new[] { ("", word.Sentence) }, page.With(Sign(word.Text, 330, 330, 90))))]);

        // The sheets keep their places in both questions, "always" at 0 and "never" at 610, so the
        // right one is first the former and then the latter.
        static Node Week(string name, Sprite sheet, float x) => Spot(name, x, 20, 560, 560, Pic(sheet, x, 20, 570).Floating(), []);
    }

    /// <summary>
    /// One page for each entry of Words, in the same order, since Zip pairs them by position. Zip
    /// also stops at the end of the shorter list, so a word without a page here would get no look,
    /// and no error would tell.
    /// </summary>
    static Node[] Explained() =>
    [
        Page(Place.Bathroom, Shower("jun", -300, Feeling.Laughs)),
        Page(Place.Bathroom, Friend("dad", -130, Pose.Hold, 1.1f, holds: "🪒").OnFace(Pic(Foam, 0, 0, 0), .2f, .86f)),
        Page(Place.Bathroom, Friend("mum", -300, Pose.Stand, .95f).Painted(), Big("💄", 330, -120, 420)),
        Page(Place.Kitchen, Big(Always, -330, -90, 500), Friend("jun", 330, Pose.Eat, 1, holds: "🥚")),
        Page(Place.UnderSea, Big(Never, -330, -90, 500), Pic("🐠", 330, 20, 400), Pic("👟", 330, -300, 230)),
    ];

    // What a word means happens as soon as it is written.
    public Node V8()
    {
        // Both pictures of a word are built in the same place and view, so whatever has the same
        // position in both, like the hen at -530, stays where it is when one picture replaces the
        // other.
        static Node At(Place place, params IEnumerable<IPiece?> there) => View(new(place), 1.3f, 0, 150, Group("there", 0, 140, 0, 0, there));
        (string Word, Sprite Picture, string Line, string Reply, Node Waits, Node Then)[] spelled =
        [
            ("bed", "🛏️", "You wake up in it.", "In bed! Pip is asleep again.",
                At(Place.Bedroom, Pic("🛏️", -230, -60, 720)),
                At(Place.Bedroom, Friend("pip", -230, Pose.SleepInBed, 1.15f))),
            ("soap", "🧼", "It makes your hands clean.", "Soap! The bubbles are flying away.",
                At(Place.Bathroom, Friend("jun", -560, Pose.Shrug, 1), Pic("🧼", 30, -130, 440)),
                At(Place.Bathroom, Friend("jun", -560, Pose.Wash, 1), Pic("🫧", -60, 60, 360).Floating().Comes(.1f), Pic("🫧", 230, 190, 260).Floating().Comes(.4f))),
            ("comb", "🪮", "Dad's hair needs it.", "A comb. Now he looks like Dad!",
                At(Place.Bathroom, Friend("dad", -560, Pose.Stand, .82f).Uncombed(), Pic("🪮", 30, -120, 440)),
                At(Place.Bathroom, Friend("dad", -400, Pose.Comb, .84f).Feels(Feeling.Happy))),
            ("cup", YellowCup, "Mum holds it with two hands.", "Her cup. And this time it's the right one!",
                At(Place.Kitchen, Friend("mum", -560, Pose.Beg, .86f), Pic(YellowCup, 30, -140, 440)),
                At(Place.Kitchen, Friend("mum", -300, Pose.Drink, .92f, holds: YellowCup))),
            ("tea", "tea bag", "What is in it?", "Tea! Careful, it's hot.",
                At(Place.Kitchen, Pic("🫖", -420, -90, 560), Pic("tea bag", 130, -100, 400)),
                At(Place.Kitchen, Pic("🫖", -420, 60, 560).Floating().Turns(30, .1f, .4f), Pic(Tea, 120, -160, 430))),
            ("egg", "🥚", "It comes from a hen.", "An egg. Oh, hello, chick!",
                At(Place.Farm, Friend("🐔", -530, Pose.Stand, 1.25f), Pic("🥚", 60, -150, 420)),
                At(Place.Farm, Friend("🐔", -530, Pose.Cheer, 1.25f), Friend("🐥", 60, Pose.Cheer, 1.1f))),
            ("toast", "toast", "It's brown and warm, and it jumps out.", "Toast! Mouse wants to jump, too.",
                At(Place.Kitchen, Pic("toast", -230, -110, 520)),
                At(Place.Kitchen, Pic("toast", -230, -110, 420).Moves(-230, 230, .1f, .4f), Friend("mouse", -560, Pose.Jump, .9f).Comes(.3f))),
            ("coat", "🧥", "It's cold outside. Put it on.", "A coat. Now Fox is warm!",
                At(Place.Snow, Friend("fox", -560, Pose.Shoulders, .92f).Trembles(), Pic("🧥", 30, -80, 520)),
                At(Place.Snow, Friend("fox", -300, Pose.Cheer, .92f).PutsOn("🧥"))),
            ("bag", "🎒", "Your books are in it.", "The bag. And Pip is on it!",
                At(Place.Room, Friend("mei", -560, Pose.Shrug, 1.05f), Pic("🎒", 30, -110, 480)),
                At(Place.Room, Friend("mei", -560, Pose.Laugh, 1.05f), Pic("🎒", 30, -110, 480), Friend("pip", 30, Pose.Cheer, .6f, 60).Floating().Meant())),
            ("bus", "🚌", "Hurry! It's at the corner.", "The bus! Wait for Dad!",
                At(Place.Street, Pic("🚌", -200, -40, 860)),
                At(Place.Street, Pic("🚌", -200, -40, 860).Moves(-1200, -40, .7f, 1.2f), Friend("dad", 330, Pose.Run, .85f).Walks(-200, .1f))),
        ];
        // Holds each letter of the ten words once, because a card can be tapped again: "egg" takes
        // e, g and g from two cards. A new word with a letter that isn't here could never be
        // finished.
        const string letters = "abcdegmopstu", opening = "Ten things from one morning. Tap the letters!";
        // The one label that everything shares: the part empties it with each question and adds
        // each right letter, while OnceWritten and WrittenLetter only read it. It stays hidden, as
        // the letters are shown by the places.
        var word = Text("", 1, 0, 0, 0);
        // In each group the waiting picture and its result must be the first two child nodes,
        // because OnceWritten switches children 0 and 1; the places for the letters come after
        // them. The answer is the word cut by commas, "bed" as "b,e,d", and is compared with the
        // cards' identifiers one by one. Cards and their nodes both follow the order of the
        // letters and must stay in step. As intersectionNo keeps its 0, the cards work from the
        // first question on, and question 0 shows picture 0.
        var part = new C7_L01_V8
        {
            introContent = opening,
            introClip = Spoken(opening),
            quizItemsList = [.. spelled.Select(s => Later(Group("word", 0, 0, World.Width, World.Height,
            [
                new OnceWritten { word = word.Get<Label>(), whole = s.Word },
                s.Waits, Later(s.Then),
                .. SideBySide(s.Word.Length, 172).Select(PlaceFor),
            ])))],
            resultText = word.Get<Label>(),
            wrongSign = WrongSign(90),
            cards = [.. letters.Select(l => new Card { _identifier = $"{l}" })],
            cardTransList = [.. InRows(letters.Length, 3, 150, 150, 728, 110).Select((at, i) => CardNode($"{letters[i]}", 140, 140, at.X, at.Y))],
            problems = [.. spelled.Select(s => Ask(s.Line, string.Join(',', s.Word.ToCharArray())).Reply(s.Reply))],
        };
        Node[] bed = [Friend("mum", -500, Pose.Stand, .92f).Feels(Feeling.Asleep), Friend("dad", 60, Pose.Stand, .92f).Feels(Feeling.Asleep).Uncombed()];
        // The part only refers to its pictures, cards and sign. Here the same nodes get their
        // place in the scene, so what the part shows or hides is what the player sees.
        var scene = On(Place.Kitchen, Scene(part, [Later("opening", AsOne(bed)), .. part.quizItemsList, Later(word), .. part.cardTransList, part.wrongSign]));
        scene["opening"].Show();
        // All that was written hangs on a line.
        scene.Add(Scenic.Cord("#C98E5C", 8, new(-600, 512), new(440, 512)));
        // The answers count from 1, so the bed has 1 and the bus 10. The 10 must not be more than
        // the number of words, or the index runs past the end of the list.
        foreach (var (i, x) in SideBySide(10, 100).Index()) scene.Add(Named($"thing {i}", Pic(spelled[i].Picture, x - 90, 462, 92).Floating()).With(answer: i + 1));
        return Large(WithCounter(scene, part, Page(Place.Street,
                AsOne(Pic("🚌", 40, -30, 1000), Pic(Tea, 60, 350, 230).Floating()),
                Friend("mum", -760, Pose.Wave, .9f), Friend("pip", 700, Pose.Wave, 1.1f)))
            .Ends("mum", "Goodbye! And where is my cup?"), 104);

        // Select hands over the position and the index, so the first place gets letter 0. With
        // "eg" written of "egg", places 0 and 1 show e and g, and place 2 stays empty.
        Node PlaceFor(float x, int letter)
        {
            var written = Text("", 130, 0, 0, 156, 156, weight: 800);
            // Must be added to the text's own node, since WrittenLetter writes into the label of
            // the node it sits on.
            written.Add(new WrittenLetter { word = word.Get<Label>(), letter = letter });
            return Group("place", x - 200, -280, 156, 156, new Shape { Color = "#FFFDF5", Radius = 34, Border = 8, BorderColor = "#8FC7E8", Touchable = false }, written);
        }
    }
}
