/*
 * Builds the lesson in which two missing words are typed into a sentence, and the picture changes
 * when they are right. V9 makes a table of questions into the part's problems, a board and three
 * signs for each, and one pair of input fields for all. HappensWhenTyped joins them while it runs:
 * in every frame it lays the fields over the gaps that are shown, compares the texts with the
 * answer and switches signs and pictures. Table, problems and pictures share one order, and the
 * part's questionNum chooses among the problems.
 */
using System.Text.RegularExpressions;

namespace Kestova.Camps;

// Fox buys his own things, and he has never been so happy with them.
public sealed partial class C9_L16
{
    // From close by one sees the star, and the name in it.
    static Node Skate(float x, float y, float size, bool hasName = false) => Group("skate", x, y, size, size,
        // The name stands on the tongue, which looks out of the boot.
        hasName ? AsOne(Panel("tongue", -size * .13f, size * .4f, size * .36f, size * .42f, "#FFF3C9", Text("FOX", size * .15f, 0, size * .09f, size * .35f, color: Color.Ink, weight: 800)).Turned(-4)) : null,
        Pic(size < 600 && !hasName ? BlueSkates : BlueSkate, 0, 0, size));

    /// <summary>
    /// He is dressed for the ice only when he skates, and skating is what he does if no pose is
    /// given. The last question's second picture gets him so; at the end of the lesson he dances
    /// and has neither blue shoes nor stars.
    /// </summary>
    static Node Fox(float x, Pose pose = Pose.Skate, float size = 1.1f, float y = Ground)
    {
        // He is kept in a variable, since his Height is needed to place the stars.
        var fox = Friend("fox", x, pose, size, y);
        // The stars are measured for the boots in the skating pose and would hang in the air
        // beside any other.
        if (pose != Pose.Skate) return fox;
        // A star on each boot; at the left he looks to the right.
        var side = x < 0 ? -size : size;
        // Heights are counted from his soles, which lie half his Height below the middle.
        // Everything grows with size: at 1.35 the first star is 90.45 above the soles and 62.1
        // large. The sign of side mirrors the stars along with him, so at x = 240 they are at
        // -98.55 and 240.3, and left of the middle these change sides; x = 0 counts as right.
        return fox.Dressed(shoes: Color.Blue).With(Pic("⭐", -73 * side, 67 * size - fox.Height / 2, 46 * size), Pic("⭐", 178 * side, 130 * size - fox.Height / 2, 46 * size));
    }

    /// <summary>
    /// In each row the words of Answer must be those in brackets, in the same order, joined by a
    /// comma alone. Two fields serve all rows, so a sentence has two gaps, no more and no fewer.
    /// The mark by=mei in the row about Jun's coins stands in both texts, so that neither of them
    /// loses it.
    /// </summary>
    public Node V9()
    {
        // The group grows by 1.2 around its own middle, so the numbers in the rows are smaller
        // than what is seen. The pictures that follow the answer are laid out without it.
        static Node Waits(Backdrop place, params Node[] with) => View(place, 1.5f, 0, 50, Group("there", 0, 20, 0, 0, with).Sized(1.2f));
        // The old price with a red line through it. Both ends are taken from height, so tags of
        // 230 and of 180 are crossed out alike.
        static Node Was(string price, float x, float y, float height) => AsOne(PriceTag(price, x, y, height), Cord(Color.Red, 18, new(x - height * .6f, y - height * .45f), new(x + height * .6f, y + height * .45f)));
        // One height for all, so two prices can be compared side by side.
        static Node Price(string price, float x) => PriceTag(price, x, -255, 170);
        // Words to copy hang above each picture, and when they are written, the page turns.
        (string Told, string Gaps, string Answer, string[] Signs, Node Waits, Node Then)[] asked =
        [
            ("The red hat costs two dollars, and the blue one costs five.", "The red hat is [cheaper] than the [blue] one.", "cheaper,blue", ["blue", "better", "cheaper"],
                Waits(new(Place.Market), Friend("mouse", -420, Pose.Stand, 1.15f, wears: "top-hat #E0455A"), Price("$2", -110), Friend("pip", 320, Pose.Stand, 1.05f, wears: "top-hat #3D7BFF"), Price("$5", 610)),
                View(Place.Theatre, 1.4f, 0, 60,
                    Friend("rabbit", -480, Pose.Cheer, .7f, -60).Meant().Comes(.3f), OnTable("top-hat #E0455A", -480, 460, "#FFC93C"), PriceTag("$2", -480, -320, 130),
                    OnTable("top-hat #3D7BFF", 500, 460, "#FFC93C"), PriceTag("$5", 500, -320, 130), Friend("mouse", 20, Pose.Clap, 1.3f, -400))),
            ("One kite flies, and one is broken.", "The [kite] that flies is [better].", "kite,better", ["better", "kite", "second"],
                Waits(new(Place.Hills), Friend("pip", -560, Pose.Cheer, 1.1f), Pic("🪁", -210, 60, 420), Friend("rabbit", 210, Pose.Stand, .95f).Feels(Feeling.Sad), Pic(TornKite, 570, -130, 400).Turned(100)),
                View(Place.Hills, Mood.Evening, 1.1f, 0, 0,
                    AsOne(Pic("🪁", -330, 210, 600), Friend("pip", -260, Pose.Fly, 1.1f, -230).Meant()).Wobbles(6, .4f), Friend("rabbit", 330, Pose.Wave, .9f, -400), Pic(TornKite, 700, -220, 360).Turned(100))),
            ("<by=mei>Jun's coins live in a pink pig.", "<by=mei>It's his [piggy] [bank].", "piggy,bank", ["bank", "neck", "piggy"],
                Waits(new(Place.Bedroom), Friend("jun", -330, Pose.Hold, 1.05f, holds: "🪙"), Pic(Piggy, 330, -105, 560)),
                View(Place.Street, 1.5f, 0, 50, AsOne(Pic(EmptyPig, 0, -90, 660), Friend("jun", -40, Pose.Sit, .88f, -110).Floating()).Moves(160, 0, .2f, 1.4f))),
            ("Grandma has pearls round her neck.", "She's wearing a [necklace] round her [neck].", "necklace,neck", ["necklace", "cheap", "neck"],
                Waits(new(Place.LivingRoom), Grandma(-260, Ground, .93f, Pose.Stand), Friend("mei", 330, Pose.Point, 1)),
                View(Place.Theatre, 1.5f, 0, 50, Spotlight(-330), Grandma(-330, -400, 1.28f, Pose.Dance), Friend("grandpa", 440, Pose.Dance, 1.3f, -400))),
            ("Somebody read this book before you.", "It's [second]-[hand].", "second,hand", ["hand", "second", "bank"],
                Waits(new(Place.Library), Friend("owl", -380, Pose.Read, 1.1f), Framed(View(Place.Garden, Mood.Evening, 1.3f, 0, 50, Friend("grandpa", 0, Pose.Read, 1.5f, -430)), 300, 10, 640, 480).Turned(3)),
                View(Place.Library, Mood.Evening, 1.8f, 0, 70, Friend("owl", -430, Pose.Shrug, 1.4f, -400).Feels(Feeling.Surprised), Pic("📕", 330, -130, 560), Friend("mouse", 330, Pose.Wave, .8f, 105).Meant().Comes(.4f))),
            ("A bike for three dollars!", "What a [bargain]! It's so [cheap].", "bargain,cheap", ["cheap", "yesterday", "bargain"],
                Waits(new(Place.Street), Friend("dad", -460, Pose.Cheer, .86f), Pic("🚲", 130, -110, 560), Price("$3", 590)),
                View(Place.Hills, 1.5f, 0, 50, Friend("dad", -200, Pose.RideABike, 1, -400), Friend("pip", 600, Pose.Clap, 1.1f, -400))),
            ("It cost nine dollars yesterday, and today it costs six.", "Today it's [cheaper] than [yesterday].", "cheaper,yesterday", ["yesterday", "cheaper", "one"],
                Waits(new(Place.Shop), Was("$9", -470, -130, 230), Pic("🧸", 0, -130, 560), PriceTag("$6", 480, -130, 230)),
                View(Place.Bedroom, Mood.Night, 1.5f, 0, 50, Was("$9", -650, -300, 180), Friend("mei", 0, Pose.Dance, 1.4f, -400, holds: "🧸"), PriceTag("$6", 600, -275, 230))),
            ("This umbrella has four holes.", "Have you got a [better] [one]?", "better,one", ["one", "that", "better"],
                Waits(new(Place.Street, Mood.Rain), Friend("rabbit", 0, Pose.Shelter, .95f, holds: Leaky).Feels(Feeling.Sad)),
                View(Place.Street, Mood.Rain, 1.5f, 0, 50, Pic("☂️", 0, 60, 1040).Floating(), Friend("pip", -290, Pose.Cheer, .8f, -400), Friend("rabbit", 0, Pose.Cheer, .85f, -400), Friend("mouse", 280, Pose.Cheer, .85f, -400))),
            ("That clock costs ten dollars, and this one costs four.", "This one is [cheaper] than [that] one.", "cheaper,that", ["that", "cheaper", "more"],
                Waits(new(Place.Room), Pic("🕰️", -640, -215, 280), PriceTag("$10", -360, -275, 130), Friend("jun", -60, Pose.Point, 1).FacingRight(), Pic("🕰️", 290, -140, 420), PriceTag("$4", 635, -275, 140)),
                View(Place.Room, 1.8f, 0, 70, Pic("🕰️", -720, -240, 320), PriceTag("$10", -440, -330, 130), Friend("jun", -100, Pose.Ears, 1.2f, -400), Pic("🐦", 400, 240, 260).Comes(.3f).Bobs(0, 40, .6f), Pic("🕰️", 400, -110, 580), PriceTag("$4", 790, -320, 150))),
            ("Zarir paid two dollars, and Fox paid three.", "Fox paid one [dollar] [more].", "dollar,more", ["more", "dollar", "neck"],
                Waits(new(Place.Park), Friend("zarir", -430, Pose.Stand, 1.1f), Price("$2", -110), Friend("fox", 250, Pose.Hold, 1.1f, holds: BlueSkates), Price("$3", 615)),
                View(Place.Park, Mood.Night | Mood.Snow, 1.5f, Friend("zarir", -560, Pose.Laugh, 1.3f, -400), PriceTag("$2", -190, -300, 180), Fox(240, size: 1.35f, y: -400), PriceTag("$3", 790, -310, 160))),
        ];
        // Row i of asked becomes problem i, which must stay so: the boards, signs and pictures
        // below are counted in the same way.
        var part = new C9_L16_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                // Only square brackets are taken away. A mark like by=mei stays in the sentence
                // and goes on to Spoken with it.
                var whole = a.Gaps.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal);
                // Each list has two entries, one for what is told and one for the sentence. The
                // sentence has sound but no text here, because the board shows it, and the missing
                // words are heard only in the replay.
                return new BigQuestion
                {
                    // The sentence itself is read where it is written.
                    _questionText = [a.Told, ""],
                    _questionAudio = Spoken([a.Told, Dotted(a.Gaps)]),
                    _answer = a.Answer,
                    _replayText = ["", ""],
                    _replayAudio = Spoken([whole, "Look at the sentence again."]),
                };
            })],
        };
        // They must be made once and kept: the handlers, the part and the page all need the same
        // two fields, and without ToArray each walk through the Select would make others.
        var fields = new[] { 0, 1 }.Select(_ => new InputField { FontSize = 60, Limit = 12 }).ToArray();
        // Whichever field the writer is in, Enter reaches the part.
        foreach (var field in fields) field.Submitted.Add(part.OnEnter);
        (part.input1, part.input2) = (fields[0], fields[1]);
        // One button for all questions, beside the sentence on the board; a click goes to
        // OnSubmit.
        part.btn = RoundButton("send", "check", 880, -470, 96, Color.Green, part.OnSubmit).With(WrongSign(100).With(new TellsALetter()));
        // These very nodes are put into the questions and also switched by HappensWhenTyped, so
        // the list is made at once and not on demand.
        Node[] boards = [.. asked.Select(a => AsOne(Box(0, -472, 1900, 124, 34, "#FFF6E0", "#F6E3BC"), Gapped(a.Gaps, 66, 340, 1860).At(-40, -472)))];
        // Words and places are paired until one side ends, so a row should have three words, no
        // more. The 60 to the left are added to each place alike.
        Node[] signs = [.. asked.Select(a => AsOne(a.Signs.Zip(SideBySide(3, 340), (word, x) => Hangs(word, x - 60))))];
        // Fields and button don't belong to any one question, so they are held together here and
        // hidden or shown as one.
        var typed = AsOne([.. fields.Select(field => new Node("word") { With = { field, new ReadsAlong() } }), part.btn]);
        // The pictures before and after the answer go into Until together, and HappensWhenTyped
        // decides which is seen. It gets the boards with typed added, so the fields vanish with
        // the sentence while a line is told.
        return WithCounter(On(Place.Street, Scene(part,
            Named("QuizPanel", Group("", 0, 0, World.Width, World.Height, asked.Select((a, i) => Later(Group("question", 0, 0, World.Width, World.Height,
                HappensWithWords.Until(a.Waits, a.Then), boards[i], signs[i]))))),
            new HappensWhenTyped { part = part, boards = [.. boards, typed], signs = signs },
            typed)), part, View(Place.Park, Mood.Snow, 1.5f, Fox(120, Pose.Dance, 1.45f, -430), Friend("zarir", -440, Pose.Hold, 1.3f, -430, holds: BlueSkates), PriceTag("$4", -760, -280, 170), Friend("pip", 690, Pose.Laugh, 1.15f, -430)))
            .Ends("fox", "Four dollars? I'll take them!");

        // The cords are 110 from the middle and end at 490, a little below the sign's upper edge
        // at 502, so the sign seems to hang on them.
        static Node Hangs(string word, float x) => AsOne(
            Cord("#8A5A3C", 8, new(x - 110, 545), new(x - 110, 490)), Cord("#8A5A3C", 8, new(x + 110, 545), new(x + 110, 490)),
            Panel("sign", x, 458, 320, 88, "#E9B87C", Text(word, 56, 0, 0, 300, weight: 800)));

        // Her feet must stay at feet whatever her size is, so the group is shifted by Ground *
        // size, which the growing then takes back. For size 1 that is just feet - Ground. The
        // pearls grow and move with her because they are in the same group.
        static Node Grandma(float x, float feet, float size, Pose pose) => Group("", x, feet - Ground * size, 0, 0, Friend("grandma", 0, pose, 1.02f), Pearls(0, -42, 34)).Sized(size);

        // For the voice, each gap becomes a pause, so "Fox paid one [dollar] [more]." is read as
        // "Fox paid one … ….". A gap must be a single word, or the pattern passes it by.
        static string Dotted(string gaps) => Regex.Replace(gaps, @"\[\w+\]", "…");
    }
}

/// <summary>The words are written where the sentence lacks them, and the picture goes on as soon as both are there.</summary>
public sealed class HappensWhenTyped : Component
{
    /// <summary>
    /// V9 sets it when it makes this component; without it the first frame would fail.
    /// </summary>
    public C9_L16_V9? part;

    /// <summary>They lie where lines are read, and come when the line has been said.</summary>
    public Node[] boards = [];

    /// <summary>Words to copy, until they are written.</summary>
    public Node[] signs = [];

    /// <summary>
    /// The order counts: boards first, then the fields on their gaps, then the comparison, which
    /// needs a question. All is worked out anew in each frame, so words can also be taken back.
    /// </summary>
    protected override void OnFrame()
    {
        // A missing panel counts as silence, just like a hidden one.
        var isTold = GameManager.instance.descPanel is { Active: true };
        // All boards are switched alike, also when no question is left, since the return comes
        // only after this.
        foreach (var board in boards) board.Active = !isTold;
        // A number beyond the last problem gives null here instead of an error, and the rest of
        // the frame is left out.
        if (part!.bigProblems.ElementAtOrDefault(part.questionNum) is not { } question) return;
        // Only gaps that are shown count, which leaves those of the present question. Pairs are
        // made in the order of the tree, so the first gap takes input1; the array is complete
        // before sizes and places change.
        foreach (var (gap, field) in part.Node.Tree(hidden: false).Where(n => n.Name == "gap").Zip([part.input1!, part.input2!]).ToArray())
        {
            // A little narrower than the gap, and just as high.
            field.Node.Size = gap.Size - new Vector2(24, 0);
            // The fields lie in another branch of the tree than the gaps, so only the place in the
            // world can be handed over.
            field.Node.WorldPosition = gap.WorldPosition;
        }
        // The comma joins the texts just as it does in Answer. For "piggy,bank" the first field
        // must hold exactly "piggy" and the second "bank"; one empty field is enough for it to
        // fail.
        var written = question._answer == $"{part.input1!.Text},{part.input2!.Text}";
        // The words to copy are away while a line is told and after they have been written.
        foreach (var sign in signs) sign.Active = !isTold && !written;
        // A Consequence is hidden until now, so its parent has to tell whether its question is on
        // the page. It goes off again if a word is changed.
        foreach (var then in part.Node.AllBelow<Consequence>().Where(then => then.Node.Parent!.Shown).ToArray()) then.Node.Active = written;
    }
}
