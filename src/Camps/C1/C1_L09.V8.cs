namespace Kestova.Camps;

// Something is dirty, wild or hungry, and the right thing on the shelves helps.
public sealed partial class C1_L09
{
    // So far below the middle of whoever waits.
    const float Feet = -510;

    /// <summary>Who waits for help, and what happens when it has come. Both are seen from their middle.</summary>
    static Node Wants(string name, Node waits, params IEnumerable<IPiece?> helped) => Playing(name, 0, 0, 460, 480, waits, helped);

    /// <summary>The same for who has a shelf beside it, and stands so far from there.</summary>
    static Node Wants(string name, float aside, Node waits, params IEnumerable<IPiece?> helped) => Playing(name, -aside, 0, 600, 480, waits, helped);

    /// <summary>Fox sits on the table and shows his feet.</summary>
    static Node ShowsHisFeet(params IEnumerable<Node> with) => AsOne([Pic("scenery/stool", 0, -340, 420).Floating(), Friend("fox", 0, Pose.SitOnTheGround, 1.15f, -235).Wears(Clothes.Barefoot), .. with]);

    static Node Splashes(params IEnumerable<(float X, float Y)> at) => AsOne(at.Select(p => C1_L04.Splash(p.X, p.Y, 130, mud)));

    static Node Fox(Pose pose, Sprite? holds = null) => Friend("fox", 0, pose, 1.25f, Feet, holds);

    static Node WithGrin(int yellow)
    {
        var fox = Fox(Pose.Stand);
        Grin(fox, yellow, "#FFD02E");
        return fox;
    }

    public Node V8()
    {
        var part = new C1_L09_V8();
        Sprite[] helpers = [Brush, Comb, "🧼", "coffee-mug #4FA3FF", "fork and chopsticks"];
        static Node Toy(Sprite thing) => Wants(thing.Name, Pic(thing, 0, -170, 290), Pic(thing, 0, -170, 290));
        part.topItemsList =
        [
            Wants("juice", -100, Fox(Pose.Hold, "🧃").Feels(Feeling.Hungry), Fox(Pose.Drink, "coffee-mug #4FA3FF").Feels(Feeling.Yummy)),
            Wants("teeth", WithGrin(5), WithGrin(0), Pic("✨", 130, 90, 190).Comes(.2f)),
            Wants("hair", Wild(Fox(Pose.Shrug)), Fox(Pose.Comb).Feels(Feeling.Proud), Pic("✨", 170, 190, 170).Comes(.4f)),
            Wants("lion", 100, Friend("🐾🦁", 0, Pose.Sit, 1.15f, Feet), Friend("🐾🦁", 0, Pose.Laugh, 1.15f, Feet), Pic("🎀", -60, 200, 150), Pic(Comb, 110, 190, 170).Wobbles(12, .2f)),
            Toy("⚽"), Toy("🚗"),
            Wants("cake", 100, Fox(Pose.Hold, "🍰").Feels(Feeling.Hungry), Fox(Pose.Eat, "🍰").Feels(Feeling.Yummy)),
            Toy("🪁"),
            Wants("face", -100, WithMud(Fox(Pose.Stand)), Fox(Pose.Cheer).Feels(Feeling.Happy), Pic("🫧", -170, 150, 200), Pic("🫧", 170, 60, 160)),
            Wants("milk", AsOne(Friend("🐄", 130, Pose.Stand, 1.2f, Feet + 40), Friend("pip", -120, Pose.Beg, 1, Feet)), Friend("pip", 0, Pose.Hold, 1.3f, Feet, "glass of milk").WithMoustache().Feels(Feeling.Yummy)),
            Toy("🌼"),
            Wants("feet", 60, ShowsHisFeet(Splashes((-215, -195), (85, -195))), ShowsHisFeet(Pic("🫧", -230, -120, 190), Pic("✨", 230, -60, 170).Comes(.4f))),
            Wants("noodles", -100, Fox(Pose.Hold, "🍜").Feels(Feeling.Hungry), Fox(Pose.Eat, "🍜").Feels(Feeling.Yummy)),
            Toy("💡"), Toy("🚂"),
            Wants("hands", 100, Fox(Pose.Shrug).Dressed(hands: mud).Feels(Feeling.Surprised), Fox(Pose.Shrug).Feels(Feeling.Happy), Pic("🫧", -230, 150, 190), Pic("✨", 230, 150, 170).Comes(.4f)),
        ];
        foreach (var (i, item) in part.topItemsList.Index()) item.Calls(part.ClickTopItem, i);
        // On both sides, and whoever needs them is seen from head to foot.
        Vector2[] shelves = [new(-845, 190), new(-845, -120), new(845, 250), new(845, -30), new(845, -310)];
        part.bottomItemsList = [.. helpers.Select((thing, i) => Group(thing.Name, shelves[i].X, shelves[i].Y, 200, 200,
            new Shape { Color = Color.Clear }, RightMark(200, 200), Pic(thing, 0, 0, 190)).Calls(part.ClickBottomItem, i))];
        part.problems =
        [
            Ask("Look! I wash my feet with soap."),
            Ask("My hair is so wild! Comb it."),
            Ask("Mmm! Let's eat noodles!"),
            Ask("My hands are dirty. Wash them!"),
            Ask("My teeth are yellow. Brush them!"),
            Ask("There is mud on my face!"),
            Ask("The lion has wild hair, too!"),
            Ask("A cup of milk, please!"),
            Ask("And now a cup of juice."),
            Ask("Cake! But not with your hands!"),
            Ask("Oh no! My feet are dirty again!"),
        ];
        part.isTutorial = true;
        Backdrop[] places = [new(Place.Bathroom), new(Place.Bedroom), new(Place.Kitchen), new(Place.Garden), new(Place.Bathroom),
            new(Place.Farm), new(Place.Desert), new(Place.Hills), new(Place.Beach), new(Place.Party), new(Place.Garden, Mood.Evening)];
        return On(Place.Bedroom, WithCounter(Scene(part,
        [
            WithEachQuestion(places.Select(place => Landscape(place, 1.3f, 0, 60))),
            .. part.topItemsList,
            .. shelves.Select(at => Scenic.Plank(at.X, at.Y - 112, 220, 32)),
            .. part.bottomItemsList,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]), part, Page(Place.Garden,
            Scenic.Oval(0, -390, 1300, 230, "#9A6A45", "#6B432A"),
            WithMud(Friend("fox", -200, Pose.Stand, 1.4f, -400)).Feels(Feeling.Laughs),
            WithMud(Friend("pip", 380, Pose.Stand, 1.3f, -400)).Feels(Feeling.Laughs),
            Splashes((-270, -360), (-130, -370), (330, -365), (430, -365))))
            .Ends("fox", "All clean! Splash! Oh no!"));
    }
}
