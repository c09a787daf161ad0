/*
 * Builds two scenes of the lesson: V1, a story told on six pages, and V4, a talk that turns into
 * three questions. V1 hands each page over together with the lines spoken on it. V4 lets
 * TalkAndAsk make a scene and then rebuilds it by the names of its nodes, so there the order of
 * the steps counts. The static methods below make one page or one piece of a page per call and
 * keep nothing between calls. Within a page what is listed later lies over what came before, and
 * movements fit together only through the times written in their calls.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Mei looks for the quietest one in a loud house; and Grandma reads to him.
public sealed partial class C2_L13
{
    /// <summary>
    /// Each argument pairs the lines of one page with its picture, so lines and page move together
    /// when the order changes. A speaker is a name, with a mood after a space where one is wanted,
    /// as in "mei surprised". All six pages are built at once, before Story begins its work, so
    /// none of them can depend on what happened on an earlier one.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Good morning! This is my home."), ("mei surprised", "Listen! It's loud!")], TheHouseHops()),
        ([("mei", "Mum cooks in the kitchen."), ("mum", "Soup, soup, soup! Boom, boom, boom!")], MumDrums()),
        ([("mei", "Dad sings in the bathroom."), ("dad", "La, la, la! I like songs!")], DadAndHisChoir()),
        ([("mei", "Jun sweeps, and the baby dances."), ("jun surprised", "No, no! Don't dance here!")], ThroughTheDust()),
        ([("mei", "And Grandpa? Where is Grandpa?")], WhoseFeetAreThese()),
        ([("mei", "Shh! He's asleep in his chair."), ("mei", "Sleep well, Grandpa!")], EverybodyIsQuiet()));

    /// <summary>
    /// The hops start at 2.8, 3.4 and 4, always .6 apart, and the bounce sound has the same 2.8 as
    /// the first. The notes follow from there: one comes at 2.8 and moves from 2.9, the other comes
    /// at 3.2 and moves from 3.3. Mei covers her ears at 3.2, so whoever shifts the first hop must
    /// shift all of these.
    /// </summary>
    static Node TheHouseHops() => View(new(Place.Hills), 1.3f, 0, -60,
        Near("cottage", 330, 20, 1060).Bobs(0, 60, 2.8f, .2f).Bobs(0, 60, 3.4f, .2f).Bobs(0, 60, 4, .2f).Sounds("fx:bounce", 2.8f),
        Pic("🎵", 330, 250, 170).Floating().Comes(2.8f).Moves(130, 430, 2.9f, 2),
        Pic("🎶", 560, 220, 190).Floating().Comes(3.2f).Moves(800, 400, 3.3f, 2),
        Near("roses", 860, -330, 520),
        Friend("mei", -480, Pose.Wave, 1.5f, -610).Looks(6).Does(Pose.Ears, 3.2f));

    // All her pots are drums, and Mei wears the smallest.
    static Node MumDrums() => View(new(Place.Kitchen), 1.5f, -200, -60,
        Friend("mum", 150, Pose.Drum, 1.5f, -520),
        Plank(0, -440, 2000, 300),
        Pic("pot", -230, -200, 420).Floating().Wobbles(8, 2.4f).Wobbles(8, 3).Wobbles(8, 3.6f),
        Pic("pot", 180, -220, 520).Floating().Wobbles(5, 2.5f).Wobbles(5, 3.1f).Wobbles(5, 3.7f),
        Pic("frying-pan", 640, -230, 420).Floating().Wobbles(8, 2.6f).Wobbles(8, 3.2f).Wobbles(8, 3.8f),
        Friend("mei", -690, Pose.Ears, 1.2f, -480, wears: "pot").Looks(8)).Bare(Furnishing.Stove | Furnishing.Fridge);

    /// <summary>
    /// The tub comes from InTheBath and dad has no Friend of his own here. The ducks at -230 and
    /// 650 have to stay over the tub, which is centred on 200, so they move along if it moves.
    /// </summary>
    static Node DadAndHisChoir() => View(new(Place.Bathroom), 1.5f, -100, 60,
        InTheBath(200, -170, 1300),
        Duck(-230, 0, .4f),
        Duck(650, 0, .8f),
        Friend("mei", -700, Pose.Ears, 1.45f, -620).Feels(Feeling.Laughs)).Bare();

    // What he has swept together lies everywhere again.
    static Node ThroughTheDust() => View(new(Place.Bedroom), 1.6f, 300, 40,
        Friend("jun", -480, Pose.Sweep, 1.35f, -440).Does(Pose.Head, 2.8f),
        Dust(-30, -330).Leaves(2.7f),
        Friend("👶🏻", 560, Pose.Dance, 1.7f, -400).Moves(100, -400, 2.2f, .5f).Moves(480, -400, 3.4f, .5f),
        Pic("💨", 60, -250, 420).Floating().Comes(2.7f).Leaves(4),
        Dust(-250, -430).Comes(2.8f),
        Dust(180, -340).Comes(3),
        Dust(790, -330).Comes(3.2f),
        Dust(-480, 300).Floating().Sized(.8f).Comes(3.1f));

    // The slippers are his, the feet aren't.
    static Node WhoseFeetAreThese() => View(new(Place.LivingRoom), 1.5f, 470, 60,
        Friend("🐕", 380, Pose.Sit, 1.5f, -370),
        Group("curtain", 380, 110, 0, 0, SideBySide(6, 105).Select(x => Box(x, 0, 112, 860, 40, "#F08FA6", "#C4557A"))).Moves(1120, 110, 1.9f, .5f),
        Box(380, 520, 1300, 40, 20, "#B9713F"),
        Pic("slippers", 380, -345, 330).Floating(),
        Friend("mei", -430, Pose.Point, 1.4f, -540).FacingRight().Does(Pose.Laugh, 2.4f)).Bare();

    // With each breath the picture on the wall shakes.
    static Node EverybodyIsQuiet() => View(new(Place.LivingRoom, Mood.Night), 1.5f, -300, 60,
        Framed("🌈", -160, 330, 230).Wobbles(9, .8f).Wobbles(9, 2.2f).Wobbles(9, 3.6f).Wobbles(9, 5),
        Friend("mum", -500, Pose.Hush, .95f, -260),
        Friend("dad", 820, Pose.Hush, 1, -270),
        Larger(Snoring(0).At(260, -400), 1.35f),
        Friend("👶🏻", 640, Pose.Mouth, 1.05f, -420),
        Friend("jun", -210, Pose.Hush, .9f, -400).FacingRight(),
        Friend("mei", -690, Pose.Hush, 1.5f, -640).FacingRight()).Bare();

    /// <summary>
    /// Three layers round a common centre, each smaller than the one before: for size 230 the wood
    /// is 230, the paper 190 and the picture 170. That leaves 20 of wood and 10 of paper showing on
    /// each side. The size must be above 60, or nothing is left for the picture. Being one group,
    /// frame and picture shake together when the caller adds Wobbles.
    /// </summary>
    static Node Framed(Sprite picture, float x, float y, float size) => Group("picture", x, y, size, size,
        Box(0, 0, size, size, 18, "#C98E5C"),
        Box(0, 0, size - 40, size - 40, 8, "#FFF6E6"),
        Pic(picture, 0, 0, size - 60));

    /// <summary>
    /// Works in a fixed order: make the scene, take out the standing players, give the talk its
    /// pages, spread the answers over the garden, then add the pages for the questions and the end.
    /// The later steps find their nodes by name, such as "ButtonPanel" and "EndFrame", so those
    /// names must exist in what TalkAndAsk returns.
    /// </summary>
    public Node V4()
    {
        // Five spoken lines, four answers and three questions. The second entry of a question is
        // the key of its right answer and must be one of the four keys; "broom" is right for none
        // of them.
        var scene = TalkAndAsk(
            [
                ("grandma happy", "Do you like songs, Jun?"),
                ("jun happy", "Yes, I do! I sing, and I dance!"),
                ("grandma content", "I like books. I read to Grandpa every day."),
                ("jun happy", "Is it a good book, Grandpa?"),
                ("grandma", "Shh! It's very, very good."),
            ],
            [("book", "📕"), ("radio", "📻"), ("broom", "🧹"), ("chair", FromBehind)],
            ("What does Grandma like?", "book", "Yes! She reads to Grandpa."),
            ("Listen! Where is the music?", "radio", "Yes! Jun can't stop his feet."),
            ("Grandpa is asleep. Where is he?", "chair", "Yes! In his chair, in the sun."));
        // The pages of the talk bring their own grandma and jun, so the two that stand directly in
        // the scene go. ToArray takes the list first, because destroying a child while Children is
        // still being walked would change what is walked.
        foreach (var player in scene.Children.Where(c => c.Name is "grandma" or "jun").ToArray()) player.Destroy();
        // Five pages for the five spoken lines, in the same order. The chair is seen from behind
        // at size 360 on the first, 640 on the third and 1050 on the fourth; only the fifth shows
        // who sleeps in it.
        scene.ToldOn(BehindTheRadio(), OnTheTable(), UnderTheCherryTree(), HeDoesNotAnswer(), AButterflyListens());
        // They stand about in the garden.
        var answers = scene["ButtonPanel"];
        // The panel, its children and their children all go to the origin, so that no row's own
        // offset is added to the places given next. It has to happen before Placed, since the loop
        // would wipe out the new places.
        answers.Position = default;
        foreach (var place in answers.Children.Concat(answers.Children.SelectMany(row => row.Children))) place.Position = default;
        scene.Placed(("book", -320, 35, 270), ("radio", -20, 30, 310), ("broom", 290, -190, 330), ("chair", 700, -140, 500));
        // Only the shapes on the four named cards lose colour, border and shadow, which leaves the
        // things themselves standing in the garden. The names here must match the answer keys
        // above.
        foreach (var card in answers.AllBelow<Shape>().Where(shape => shape.Node.Name is "book" or "radio" or "broom" or "chair").ToArray())
        {
            (card.Color, card.Border, card.Shadow) = (Color.Clear, 0, 0);
            // Counts on the second child of a card being its picture; a card with fewer than two
            // children would throw here. The chair is enlarged more than the others, 1.75 against
            // 1.4.
            card.Node.Children[1].Sized(card.Node.Name == "chair" ? 1.75f : 1.4f);
        }
        // Makes one question: the garden with the one who wonders and a table, and under "right"
        // the page for the found answer. That page carries an Instead pointing at the answer
        // panel, so answers must already be fetched when this is called.
        Node Asked(Mood hour, Node who, Node found) => Later(new Node("question")
        {
            With = { View(new(Place.Garden, hour), 1.4f, 0, 60, who, Table(-160, -430, 660, 330)), Later("right", found.With(new Instead { of = answers })) },
        }.Fill());
        // The three pages stand in the order of the questions: book, radio, chair. The index of
        // EndFrame is read just before adding, so the panel takes that place and EndFrame comes
        // after it.
        scene.Add(Later("QuizPanel", new Node
        {
            With =
            {
                Asked(Mood.Day, Friend("grandma", -720, Pose.Think, 1.2f, -430).FacingRight(), SheReadsToHim()),
                Asked(Mood.Day, Friend("jun", -720, Pose.Listen, 1.3f, -430).FacingRight(), HeCannotStop()),
                Asked(Mood.Evening, Friend("mei", -720, Pose.Shrug, 1.3f, -430).FacingRight(), InTheSun()),
            },
        }.Fill()), scene["EndFrame"].Index);
        // Calls InTheSun a second time to get a page of its own, as the first one already hangs
        // under the third question.
        scene["EndFrame"].Fill().Add(InTheSun());
        return scene;
    }

    static Node BehindTheRadio() => View(new(Place.Garden), 1.3f, -200, 60,
        Pic(FromBehind, 330, -60, 360).Floating(),
        Friend("grandma", -120, Pose.Ask, 1.25f, -330).Feels(Feeling.Happy).Looks(8, 0),
        Pic("📻", -380, -240, 640).Floating().Wobbles(4, .4f).Wobbles(4, 1.2f),
        Friend("jun", 800, Pose.Listen, 1.3f, -560).Looks(-8));

    /// <summary>
    /// Jun stands on the table: -440 and a height of 300 give -140, and he is at -145. Raise the
    /// table and he and the fruit must go up as well. Apple and lemon take turns, the apple from
    /// .4, 1.2 and 2, the lemon .2 later each time.
    /// </summary>
    static Node OnTheTable() => View(new(Place.Garden), 1.5f, 300, -60,
        Table(60, -440, 760, 300),
        Friend("jun", 60, Pose.Dance, 1, -145).Feels(Feeling.Sings),
        Pic("🍎", -220, -100, 150).Bobs(0, 120, .4f, .2f).Bobs(0, 120, 1.2f, .2f).Bobs(0, 120, 2, .2f),
        Pic("🍋", 330, -100, 140).Bobs(0, 120, .6f, .2f).Bobs(0, 120, 1.4f, .2f).Bobs(0, 120, 2.2f, .2f),
        Friend("grandma", -720, Pose.Clap, 1.45f, -640).FacingRight().Feels(Feeling.Laughs));

    static Node UnderTheCherryTree() => View(new(Place.Park), 1.3f, 0, 40,
        Pic(FromBehind, 420, -90, 640).Floating(),
        Friend("grandma", -250, Pose.Read, 1.15f, -400),
        Near("cherry bough", -760, 400, 700),
        Near("cherry bough", 700, 400, 800).Mirrored(),
        Near("wildflowers", 800, -380, 560));

    static Node HeDoesNotAnswer() => View(new(Place.Park), 1.7f, -300, 60,
        Pic(FromBehind, 270, -90, 1050).Floating(),
        Friend("jun", -500, Pose.Ask, 1.25f, -480).FacingRight().Feels(Feeling.Happy).Looks(8, 4));

    /// <summary>
    /// The first page of the talk on which the sleeper himself is seen, through asleep: true. The
    /// butterfly is listed after the chair and so flies in front of it.
    /// </summary>
    static Node AButterflyListens() => View(new(Place.Park, Mood.Evening), 1.5f, 200, 60,
        Larger(InHisChair(0, asleep: true, lean: -7).At(170, -560), 1.6f),
        Pic("🦋", 250, 70, 130).Floating().Wobbles(14, .4f).Wobbles(14, 1.4f),
        Friend("grandma", -520, Pose.Hush, 1.4f, -580).FacingRight(),
        Near("cherry bough", 760, 400, 900).Mirrored());

    static Node SheReadsToHim() => View(new(Place.Garden), 1.6f, 300, 60,
        Friend("grandma", -330, Pose.Read, 1.4f, -430),
        Larger(Snoring(0).At(400, -430), 1.25f));

    static Node HeCannotStop() => View(new(Place.Garden), 1.6f, -300, 60,
        Pic("📻", -430, -190, 620).Wobbles(8, .3f).Wobbles(8, 1.1f),
        Friend("jun", 330, Pose.Dance, 1.55f, -430).Feels(Feeling.Sings));

    /// <summary>
    /// Serves both as the answer to the last question and as the closing picture, so a change shows
    /// in both. The light comes first in the list to lie behind the sleepers.
    /// </summary>
    static Node InTheSun() => View(new(Place.Garden, Mood.Evening), 1.7f, 0, 60,
        Pic("soft light", 100, 0, 1300).Floating(),
        Larger(Snoring(0).At(100, -520), 1.5f),
        Friend("🐑", -560, Pose.Sleep, 1.1f, -430),
        Friend("🐕", 690, Pose.Sleep, 1.1f, -430));
}
