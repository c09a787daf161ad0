/*
 * Turns a spelling scene into a train whose windows hold the letters. SpellAndTurn makes the
 * scene, and V7 then takes away its board, restyles the card, moves letters, card and mouse, and
 * lays the train behind them. The label on the card is the shared state: PaintedByLetters reads
 * its text each frame and paints the first carriage accordingly. Pictures and train parts are
 * given once for each word, in the order of the words.
 */
namespace Kestova.Camps;

public sealed partial class C3_L09
{
    // The letters are in the train's windows, and what they spell fills the picture.
    public Node V7()
    {
        // Three words of three letters. PaintedByLetters divides by three, so a longer first word
        // would be painted full too early.
        var scene = SpellAndTurn(
        [
            new("red", "🟥", "Our train is red!", "Spell the word red."),
            new("run", Doing("fox", Pose.Run), "Run! The train is here!", "Spell the word run."),
            new("car", "🚗", "The car is fast, too!", "Spell the word car."),
        ]);
        // The train takes the board's place behind the letters.
        scene["board"].Destroy();
        // The word is on the train's board.
        var sign = scene["card"].Get<Shape>()!;
        (sign.Color, sign.Bottom, sign.Border, sign.BorderColor) = ("#2C3A70", "#1F2A55", 18, "#98A3BC");
        // Only the colour changes. The label itself must stay, because the painting below follows
        // its text.
        scene["card"]["word"].Get<Label>()!.Color = "#FFD95E";
        // One picture for each word, in the same order: red, run, car.
        ShowsNext.On(scene,
            Outside([Friend("fox", -380, Pose.Wave, 1.6f, -620).Feels(Feeling.Happy), Friend("pip", 60, Pose.Cheer, 1.5f, -520), Friend("mouse", 470, Pose.Wave, 1.5f, -420)], Pic("tufts", 0, -420, 1900)),
            // He has no time to dress.
            View(Place.Station, 1.3f, 0, 60,
                Pic("🚂", 1400, 0, 800).Floating().Moves(520, 0, 0, 1.2f).Sounds("fx:roll", .1f),
                Friend("mouse", -60, Pose.Run, .9f, -400).FacingRight(),
                Friend("fox", -560, Pose.Run, 1.25f, -400, wears: "nightcap").FacingRight().Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)),
            View(Place.Hills, Mood.Evening, 1.3f, 200, 60,
                Box(0, -178, 1960, 22, 8, "#8A93A6"),
                Pic("🚂", 330, 60, 620).Floating().Mirrored().Moves(520, 60, 0, 2),
                Friend("snail", -400, Pose.Cheer, .8f, -50).Floating().FacingRight().Moves(160, -50, 0, 2),
                Pic("🚗", -430, -160, 640).Mirrored().Moves(130, -160, 0, 2), Pic("💨", -760, -230, 300).Mirrored()));
        // Letters, carriage, stripe and roof are all placed from this height, so they move
        // together. It has to be a constant, because the static function Carriage could not use a
        // variable from outside.
        const float y = -90;
        (scene["letters"].Position, scene["letters"].Scale) = (new(0, y), new(1.3f));
        // Well above the roof, whose upper edge is at -90 + 200 = 110. The mouse at 108 stands on
        // that edge.
        scene["card"].Position = new(0, 290);
        // Mouse helps from the roof.
        var mouse = scene.AllBelow<Actor>().First().Node;
        (mouse.Position, mouse.Scale) = (new(-640, 108), new(.58f));
        // Each letter paints a part of it red. Then it stops where Fox oversleeps, and in the evening a car waits on it.
        static Node Carriage(Color light, Color dark) => Box(0, y, 1860, 350, 60, light, dark);
        // Called once for each word, since each of them needs a carriage of its own.
        static Node Red() => Carriage("#F4606A", "#C22F45");
        // Only the first carriage is painted letter by letter, over a grey one; the other two are
        // red from the start. After one letter it is a third as wide and moved by 1860 * (1/3 - 1)
        // / 2 = -620, so its left edge stays at -930.
        var painted = Red();
        painted.Add(new PaintedByLetters { Word = scene["card"]["word"].Get<Label>()! });
        // Painted from back to front: landscape, rail, wheels, carriage, stripe, roof, and last
        // who is on the roof. Where WithEachQuestion has an empty AsOne, the first word shows
        // nothing there, and the two others keep their turn.
        return scene.Lying(AsOne(
        [
            WithEachQuestion(AsOne(), Landscape(Place.Station, 1.2f, 0, 60), Landscape(new(Place.Hills, Mood.Evening), 1.3f, 200, 60)),
            Box(0, -300, 1960, 22, 8, "#8A93A6"),
            .. SideBySide(6, 300).Select(x => Oval(x, -250, 120, 120, "#4A5068", "#2E3445")),
            WithEachQuestion(AsOne(Carriage("#E3E7EF", "#B4BCCB"), painted), Red(), Red()),
            Box(0, y - 145, 1860, 30, 0, "#FFE7B8", "#F2BE74"),
            Box(0, y + 180, 1880, 40, 20, "#7C87A3"),
            WithEachQuestion(AsOne(), Friend("fox", 700, Pose.Sleep, .5f, 120, wears: "nightcap").Floating(), Pic("🚗", 700, 225, 330)),
        ]));
    }
}
