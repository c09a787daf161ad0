/*
 * Builds the memory game on twelve barn doors. Each card has a party of the same place and size,
 * listed before it and so drawn beneath it. C1_L12_V3 first turns all cards for five seconds, then
 * lets the hand show a pair, and only then begins to ask. Its Pairs refer to card numbers, not to
 * doors, so the doors can be shuffled without touching them.
 */
namespace Kestova.Camps;

// Twelve doors of the barn. Whoever is found can't sleep any more, and in the end the whole barn has a party.
public sealed partial class C1_L12
{
    public Node V3()
    {
        // The door's strokes are written for this size: its frame at 136 and 176, 20 thick,
        // reaches 146 and 186, half of 292 and 372.
        const float wide = 292, high = 372;
        var part = new C1_L12_V3();
        Tell(part,
            "Find the two black cats.", "Find the two white dogs.", "Find the two pink pigs.", "Find the two grey horses.",
            "Find the two brown cows.", "Find the two green frogs.");
        string[] six = [.. figures, "frog"];
        // Each number indexes six and walls, and must be equal for the cards that Pairs joins: 2
        // and 7 both hold 1, the white dog.
        int[] faces = [0, 0, 1, 3, 5, 2, 4, 1, 4, 3, 5, 2];
        Color[] walls = ["#4FB3A5", "#5C8DE8", "#8E6BE0", "#E0874A", "#5FA85A", "#D96A9A"];
        // No two of a kind are neighbours.
        int[] doors = [0, 8, 5, 1, 4, 2, 3, 9, 7, 11, 6, 10];
        // Doors 0 to 5 are the upper row. Card 1 has door 8, column 2 of the lower one: x is -775
        // + 620 = -155.
        Vector2 At(int i) => new(-775 + doors[i] % 6 * 310, doors[i] < 6 ? 228 : -166);
        Node[] parties = [.. faces.Select((face, i) => Group("party", At(i).X, At(i).Y, wide, high, Room("room", walls[face], walls[face].Darker(.35f), Party(face, i > 5))))];
        // Card 1 is a cat, but the hand shows it as the partner of card 8, a cow. Its extra face
        // must stay the third child, as Init takes it by index 2.
        part.itemsTrans = [.. faces.Select((face, i) => Group($"card {i}", At(i).X, At(i).Y, wide, high,
            new Shape { Color = Color.Clear },
            new Instead { of = parties[i] },
            Door(),
            Later(Awake("Front", face)),
            i == 1 ? Later(Awake("pretended", faces[8])) : null).Calls(part.ClickItem, i))];
        return Scene(part,
        [
            new Backdrop(Place.Farm, Mood.Night),
            Plank(0, 40, 1960, 860, "#A8443A"),
            .. parties,
            .. part.itemsTrans,
            part.wrongSign_1 = WrongSign(190),
            part.wrongSign_2 = WrongSign(190),
            part.arrowObj = Later(Finger()),
        ]);

        Node Awake(string name, int face) => Room(name, "#FFE9A8", "#FFBE5C", Stands(Does(six[face], "sits"), face is Cat or Cow ? 345 : 390));

        static Node Room(string name, Color top, Color bottom, Node who) => new Node(name)
        {
            With =
        {
            new Shape { Color = top, Bottom = bottom, Radius = 20, Border = 12, BorderColor = "#FFF3DC" },
            who,
        }
        }.Fill();

        // Whatever the size, a point .46 of it below the middle lands on -168, so large and small
        // ones share a floor: 390 is centred at 11.4, 345 at -9.3.
        static Node Stands(Sprite who, float size, float x = 0) => Pic(who, x, size * .46f - 168, size);

        // White boards across red ones.
        static Node Door() => new Node("Back")
        {
            With =
        {
            Plank(0, 0, wide, high, "#D2584A"),
            Stroke($"M -130 -170 L 130 170 M 130 -170 L -130 170", 20, "#FFF3DC"),
            Stroke($"M -136 -176 H 136 V 176 H -136 Z", 20, "#FFF3DC"),
            Oval(0, 0, 130, 130, "#FFF3DC"),
            Pic("🐾", 0, 0, 84),
        }
        }.Fill();

        // Both do the same, one a little later.
        static Node Party(int face, bool isLater)
        {
            var at = isLater ? .3f : .1f;
            return face switch
            {
                Cat => AsOne(Stands("black cat laughs", 350, -10).Bobs(0, 30, at), Pic("🧶", 80, -110, 130).Bobs(-130, 0, at, .5f)),
                Dog => AsOne(Stands(Does("white dog", "laughs"), 390).Bobs(0, 20, at), Pic("🦴", 0, 118, 110).Bobs(0, -15, at)),
                Pig => AsOne(Stands("pig laughs", 390).Bobs(0, 20, at), Pic("heap of foam", 0, 116, 170), Pic("🫧", 90, -100, 110)),
                Horse => AsOne(Stands("gray horse laughs", 390, -15).Bobs(0, 20, at), Pic("🎂", 70, -120, 140)),
                Cow => AsOne(Stands("brown cow laughs", 370).Wobbles(8, at), Pic("🎶", 85, 115, 120).Bobs(0, 30, at)),
                _ => AsOne(Pic("frog jumps", 0, 10, 380).Bobs(0, 60, at), Pic("🎈", 90, 110, 130)),
            };
        }
    }
}
