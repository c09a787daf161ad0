/*
 * Builds a game in which sixteen things or friends can be clicked in the middle and five helpers
 * on shelves at the sides. Wants pairs each one who waits with the pictures for when help has
 * come, and the small methods here draw those two states. V8 fills the lists of its part first,
 * because the scene is then put together from the same nodes. Clicks reach the part as positions
 * in these lists, so their order counts.
 */
namespace Kestova.Camps;

// Something is dirty, wild or hungry, and the right thing on the shelves helps.
public sealed partial class C1_L09
{
    // So far below the middle of whoever waits.
    const float Feet = -510;

    /// <summary>Who waits for help, and what happens when it has come. Both are seen from their middle.</summary>
    static Node Wants(string name, Node waits, params IEnumerable<IPiece?> helped) => Playing(name, 0, 0, 430, 560, waits, helped);

    /// <summary>Panda sits on the stool and shows his feet.</summary>
    static Node ShowsHisFeet(params IEnumerable<Node> with) => AsOne([Pic("scenery/stool", 0, -350, 380).Floating(), Friend("panda", 0, Pose.SitOnTheGround, 1, -260).Wears(Clothes.Barefoot), .. with]);

    /// <summary>
    /// Takes the same colour as the spots of WithMud, so mud on things and on faces matches.
    /// Without any points it gives an empty node.
    /// </summary>
    static Node Splashes(params IEnumerable<(float X, float Y)> at) => AsOne(at.Select(p => C1_L04.Splash(p.X, p.Y, 110, mud)));

    /// <summary>
    /// Puts the feet on the common line Feet, whatever the size, so a mouse of 1.3 and a bear of
    /// 1.05 stand equally low.
    /// </summary>
    static Node Waits(string who, Pose pose, Sprite? holds = null, float size = 1.05f) => Friend(who, 0, pose, size, Feet, holds);

    /// <summary>
    /// Used for both states of the bear: 5 makes all the teeth yellow, 0 leaves all of them white.
    /// </summary>
    static Node WithGrin(int yellow)
    {
        var bear = Waits("bear", Pose.Stand);
        // Grin gives back the mouth and not the bear, so its result is left aside and the bear is
        // returned.
        Grin(bear, yellow, "#FFD02E");
        return bear;
    }

    public Node V8()
    {
        var part = new C1_L09_V8();
        // The position here picks the shelf and is also the number given to ClickBottomItem. There
        // are five shelves, so a sixth helper would need a sixth place or the lookup fails.
        Sprite[] helpers = [Brush, Comb, "🧼", "coffee-mug #4FA3FF", "fork and chopsticks"];
        // The middle lies half the size above Feet, so that the thing stands on that line: a ball
        // of 330 is centred at -345. A toy passes nothing for the time after help.
        static Node Toy(Sprite thing, float size, params (float, float)[] muddyAt) =>
            Wants(thing.Name, AsOne(Pic(thing, 0, Feet + size / 2, size), Splashes(muddyAt)));
        // Ten entries are wishes the questions speak of; the six toys are in no question. With no
        // mud given, as for the flower, nothing is splashed on it.
        part.topItemsList =
        [
            Wants("juice", Waits("mouse", Pose.Hold, "🧃", 1.3f).Feels(Feeling.Hungry), Waits("mouse", Pose.Drink, "coffee-mug #4FA3FF", 1.3f).Feels(Feeling.Yummy)),
            Wants("teeth", WithGrin(5), WithGrin(0), Pic("✨", 130, 40, 190).Comes(.2f)),
            Wants("hair", Wild(Waits("fox", Pose.Shrug)), Waits("fox", Pose.Comb).Feels(Feeling.Proud), Pic("✨", 170, 130, 170).Comes(.4f)),
            Wants("lion", Friend("🐾🦁", 0, Pose.Sit, 1, Feet), Friend("🐾🦁", 0, Pose.Laugh, 1, Feet), Pic("🎀", -60, 110, 130), Pic(Comb, 90, 100, 150).Wobbles(12, .2f)),
            Toy("⚽", 330, (-70, -280), (60, -390)), Toy("🚗", 420, (-60, -290), (70, -350)),
            Wants("cake", Waits("panda", Pose.Hold, "🍰").Feels(Feeling.Hungry), Waits("panda", Pose.Eat, "🍰").Feels(Feeling.Yummy)),
            Toy("🧦", 340, (-60, -380), (70, -300)),
            Wants("face", WithMud(Waits("pip", Pose.Stand, size: 1.15f)), Waits("pip", Pose.Cheer, size: 1.15f).Feels(Feeling.Happy), Pic("🫧", -170, 110, 200), Pic("🫧", 170, 20, 160)),
            Wants("milk", AsOne(Friend("🐄", 75, Pose.Stand, .68f, Feet + 20).FacingRight(), Friend("pip", -150, Pose.Beg, .72f, Feet)), Friend("pip", 0, Pose.Hold, 1.15f, Feet, "glass of milk").WithMoustache().Feels(Feeling.Yummy)),
            Toy("🥀", 380),
            Wants("feet", ShowsHisFeet(Splashes((-185, -230), (75, -230))), ShowsHisFeet(Pic("🫧", -190, -160, 170), Pic("✨", 190, -100, 160).Comes(.4f))),
            Wants("noodles", Waits("rabbit", Pose.Hold, "🍜").Feels(Feeling.Hungry), Waits("rabbit", Pose.Eat, "🍜").Feels(Feeling.Yummy)),
            Toy("👕", 360, (-60, -290), (70, -360)), Toy("🚂", 420, (-60, -330), (90, -400)),
            Wants("hands", Waits("rabbit", Pose.Shrug).Dressed(hands: mud).Feels(Feeling.Surprised), Waits("rabbit", Pose.Shrug).Feels(Feeling.Happy), Pic("🫧", -190, 60, 180), Pic("✨", 190, 60, 180).Comes(.4f)),
        ];
        // The number is the position in the list, so moving an entry also changes what
        // ClickTopItem receives.
        foreach (var (i, item) in part.topItemsList.Index()) item.Calls(part.ClickTopItem, i);
        // On both sides, and whoever needs them is seen from head to foot.
        Vector2[] shelves = [new(-845, 190), new(-845, -120), new(845, 250), new(845, -30), new(845, -310)];
        part.bottomItemsList = [.. helpers.Select((thing, i) => Group(thing.Name, shelves[i].X, shelves[i].Y, 200, 200,
            new Shape { Color = Color.Clear }, RightMark(200, 200), Pic(thing, 0, 0, 190)).Calls(part.ClickBottomItem, i))];
        static Question Says(string who, string line) => new() { _questionText = line, _questionAudio = Spoken(line, who) };
        // The questions have an order of their own: the first is about feet, which are item 11
        // above. Feet come up again in the last one, so eleven questions cover ten wishes.
        part.problems =
        [
            Says("panda", "Look! I'm washing my feet with soap."),
            Says("fox", "My hair is so wild! Comb it."),
            Says("rabbit", "Mmm! Let's eat noodles!"),
            Says("rabbit", "My hands are dirty. Wash them!"),
            Says("bear", "My teeth are yellow. Brush them!"),
            Says("pip", "There is mud on my face!"),
            Says("fox", "The lion has wild hair, too!"),
            Says("pip", "A cup of milk, please!"),
            Says("mouse", "And now a cup of juice."),
            Says("panda", "Cake! But not with your hands!"),
            Says("panda", "Oh no! My feet are dirty again!"),
        ];
        part.isTutorial = true;
        // One place for each question, in the same order: noodles in the kitchen, the lion in the
        // desert.
        Backdrop[] places = [new(Place.Bathroom), new(Place.Bedroom), new(Place.Kitchen), new(Place.Garden), new(Place.Bathroom),
            new(Place.Farm), new(Place.Desert), new(Place.Hills), new(Place.Beach), new(Place.Party), new(Place.Garden, Mood.Evening)];
        // Landscapes come first and the finger last, so that nothing covers the finger. Each plank
        // is centred 112 below its helper and is 32 thick, so its top is 96 below, just under a
        // picture of 190 that reaches down 95. The muddy page after the scene is what WithCounter
        // gets for the end.
        return On(Place.Bedroom, WithCounter(Scene(part,
        [
            WithEachQuestion(places.Select(place => Landscape(place, 1.3f, 0, 60))),
            .. part.topItemsList,
            .. shelves.Select(at => Plank(at.X, at.Y - 112, 220, 32)),
            .. part.bottomItemsList,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]), part, Page(Place.Garden,
            Oval(0, -390, 1300, 230, "#9A6A45", "#6B432A"),
            WithMud(Friend("fox", -200, Pose.Stand, 1.4f, -400)).Feels(Feeling.Laughs),
            WithMud(Friend("pip", 380, Pose.Stand, 1.3f, -400)).Feels(Feeling.Laughs),
            Splashes((-270, -360), (-130, -370), (330, -365), (430, -365))))
            .Ends("fox", "All clean! Splash! Oh no!"));
    }
}
