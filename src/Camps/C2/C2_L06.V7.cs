/*
 * Tells four pets as shadows thrown by the vet's lamp. V7 gives Shadows the taught sentences and
 * riddles, ToldOn the four small scenes and WithoutCards the pieces of a room with windows.
 * Sentences, riddles and scenes run in one order, rabbit, snake, turtle, snail, so a pet moved in
 * one list has to move in the others. Within a scene, later pieces lie over earlier ones, which is
 * why the shadow comes before the pet.
 */
namespace Kestova.Camps;

// The vet's lamp throws a shadow of whoever is on her table, and at night all her patients have lit windows.
public sealed partial class C2_L06
{
    /// <summary>
    /// The nine boards start at y -400 and rise by 110, so the last one, i = 8, is at 480. Windows
    /// and bushes have to follow them, or the wall would cover both.
    /// </summary>
    public Node V7() => Shadows(
    [
        Taught("rabbit", "It's a rabbit. Show me your teeth!") with { Picture = Doing("rabbit", Pose.Stand) },
        Taught("snake", "It's a snake. Don't hug my lamp!"),
        Taught("turtle", "It's a turtle. Good morning! Wake up!"),
        Taught("snail", "It's a snail. Stop! Don't run!"),
    ], besides: ["🦔", "🐿️"], riddles: ["Her ears are long. Which shadow is it?", "It's long, and it has no legs.", "It's green, and it can swim.", "It has a little house."]).ToldOn(ItShowsItsTeeth(), RoundTheLamp(), WakeUp(), ItRunsAway()).WithoutCards(
        [
            Box(0, 100, 2400, 1100, 0, "#8E84C8", "#6A63AE"),
            .. Enumerable.Range(0, 9).Select(i => Box(0, -400 + i * 110, 2400, 8, 0, "#625AA6")),
            .. SideBySide(4, 350).SelectMany(Window),
            Box(0, -500, 2400, 260, 0, "#5C6AA8", "#46528C"),
            .. SideBySide(5, 400).Select(x => Near("bush", x, -310, 400).Lit("#8C94DC")),
        ]);

    /// <summary>
    /// The sill is 350 wide, the same as the step V7 gives SideBySide, so neighbouring sills meet.
    /// Change both together.
    /// </summary>
    static IEnumerable<Node> Window(float x) =>
    [
        Pic("soft light", x, 235, 620),
        Box(x, 235, 316, 336, 40, "#FFF4C4", "#FFD27A").Edged(16, "#F4F0FF"),
        Near("curtain", x - 128, 250, 300),
        Near("curtain", x + 128, 250, 300).Mirrored(),
        Box(x, 62, 350, 30, 12, "#FFFFFF", "#CFC8EC"),
    ];

    static Node Light(float x, float y, float size, Color colour) => AsOne(Pic("soft light", x, y, size * 1.7f), Oval(x, y, size, size * .92f, colour.Lighter(.4f), colour));

    static Node ItShowsItsTeeth() => View(Place.Hospital, 1.3f, 200, 60,
        Light(330, 160, 780, "#FFE99A"),
        ShadowOf(Doing("rabbit", Pose.Laugh), 820).At(330, 90),
        Table(60, -420, 760, 190),
        Friend("rabbit", 60, Pose.Laugh, .9f, -240),
        Vet(-620, Pose.Mouth, 1.35f, -600).FacingRight().Looks(8, 4));

    static Node RoundTheLamp() => View(Place.Hospital, Mood.Night, 1.5f, -200, 60,
        Light(-240, 130, 860, "#FFD27A"),
        ShadowOf(TheSnake, 700).At(-300, 120),
        Pic("lamp", 260, -60, 760),
        Friend(TheSnake, 240, Pose.Hug, 1.2f, -60).Feels(Feeling.Content),
        Vet(740, Pose.Ears, 1.1f, -500).Feels(Feeling.Surprised));

    static Node WakeUp() => View(Place.Hospital, Mood.Evening, 1.4f, 300, 60,
        Light(330, 230, 640, "#FFE0A8"),
        ShadowOf(Doing(Turtle, Pose.Sleep), 560).At(330, 230),
        Table(330, -420, 860, 190),
        Friend(Turtle, 330, Pose.Sleep, 1.25f, -240),
        Pic("⏰", -60, -110, 250).Wobbles(20, .2f, .1f).Wobbles(20, .6f, .1f).Wobbles(20, 1, .1f),
        Vet(-600, Pose.Shout, 1.3f, -580).FacingRight());

    /// <summary>
    /// The vet covers 90 while the snail covers 210 in the same time, so the gap grows from 990 to
    /// 1110 and she doesn't catch it.
    /// </summary>
    static Node ItRunsAway() => View(Place.Street, Mood.Evening, 1.4f, 0, 60,
        Box(480, 120, 1180, 900, 0, "#FFF6E6", "#F3E0C4"),
        Near("cottage door", 850, -110, 560),
        ShadowOf(Snail, 700).At(330, 190),
        Vet(-560, Pose.Run, 1.15f, -400).FacingRight().Feels(Feeling.Surprised).Moves(-470, -400, 0, 3),
        Friend("snail", 430, Pose.Cheer, 1.6f, -400).FacingRight().Moves(640, -400, 0, 3),
        Pic("💨", 160, -300, 240).Moves(330, -300, 0, 3));
}
