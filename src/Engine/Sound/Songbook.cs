/*
 * Holds the melodies and the accompaniment patterns as two blocks of text, with no logic of its
 * own. The two are tied by name: the seventh field of a tune's head is the word that opens a line
 * in the band table, so renaming a band means changing both. Metre ties them too. A band for 4/4
 * has eight signs in each pattern, one for 3/4 or 6/8 has six, and a tune must name a band whose
 * patterns fit its bar. Several tunes may share a band, as parade and schoolbell do with march, so
 * a change to one pattern is heard in each of them.
 */
namespace Kestova.Engine;

/// <summary>
/// All tunes and their bands. A tune's head says: name · metre · beats a minute (in 6/8 dotted quarters) · key as written · semitones by which it is moved
/// when it sounds · feel · band · themes. A note lasts a beat, or so many as follow it (in 6/8 eighths); "-" rests, "|" ends a bar, and "[G7]" is the chord
/// from here on. Line by line a song goes through the phrases of its form; its last line takes the last one, which ends on the keynote. The last beat of
/// each phrase is free, for breath and the next line's first words.
/// </summary>
static class Songbook
{
    /// <summary>
    /// Lengths must fill the bar: in parade's first, 1 + .5 + .5 + 1 + 1 makes 4 beats, and in
    /// shanty's, 2 + 1 + 2 + 1 makes 6 eighths. A phrase of shanty is thus 12 eighths or 4 dotted
    /// quarters, which at 76 a minute last about 3.2 seconds. Chords carry over bar lines, so
    /// cradle's second bar is still F, and they may change inside a bar. Each phrase opens with its
    /// own chord and so doesn't depend on the one before, which lets a form such as "a b a c"
    /// repeat it anywhere. Moved by -3, a tune written in C sounds in A.
    /// </summary>
    public const string Tunes = """
        parade · 4/4 · 112 · C · -3 · march · march · proud, open air
        a [C] G4 E4:.5 E4:.5 G4 C5 | [F] A4 C5 [C] G4 -
        b [G] B4 G4:.5 G4:.5 B4 A4 | [G7] G4 F4 D4 -
        c [F] A4 F4:.5 F4:.5 A4 G4 | [G7] F4 D4 [C] C4 -
        form a b a c

        cradle · 3/4 · 108 · F · -3 · straight · lullaby · bed, moon, baby
        a [F] A4:2 G4 | F4:2 C4 | [Bb] D4:2 F4 | [C] E4:2 -
        b [F] F4:2 G4 | A4:2 C5 | [C7] Bb4:2 G4 | E4:2 -
        c [Bb] D4:2 F4 | Bb4:2 A4 | [Gm] G4:2 Bb4 | [C] G4:2 -
        d [F] A4:2 G4 | [Bb] F4:2 D4 | [C7] E4 G4 E4 | [F] F4:2 -
        form a b c d

        hopscotch · 4/4 · 116 · D · -5 · skip · strum · play, playground
        a [D] D4 F#4:.5 F#4:.5 A4 F#4 | [G] B4:.5 A4:.5 G4 [A] A4 -
        b [D] D4 F#4:.5 F#4:.5 A4 F#4 | [A] E4:.5 F#4:.5 G4 E4 -
        c [G] B4 G4:.5 G4:.5 B4 A4 | [D] A4:.5 G4:.5 F#4 A4 -
        d [G] B4 A4:.5 G4:.5 [A7] G4 E4 | A4:.5 G4:.5 E4 [D] D4 -
        form a b c d

        shanty · 6/8 · 76 · Dm · -3 · jig · accordion · sea, pirates, storm
        a [Dm] D4:2 F4 A4:2 A4 | [C] G4:2 E4 C4:2 -
        b [Dm] D4:2 F4 A4:2 A4 | [Gm] Bb4:2 G4 [A] A4:2 -
        c [F] C5:2 A4 C5:2 A4 | [C] G4:2 E4 G4:2 -
        d [Dm] A4:2 F4 [Gm] G4 A4 G4 | [A] E4:2 E4 [Dm] D4:2 -
        form a b c d

        carousel · 3/4 · 124 · G · -5 · straight · waltz · fair, circus, clouds
        a [G] D4 G4 B4 | G4:2 A4 | [C] G4 E4 G4 | [D] A4:2 -
        b [D7] D4 F#4 A4 | C5:2 B4 | A4 F#4 A4 | [G] G4:2 -
        c [C] E4 G4 C5 | [G] B4:2 G4 | [Am] A4 C5 A4 | [D] F#4:2 -
        d [G] D4 G4 B4 | [C] C5:2 G4 | [D7] A4 F#4 D4 | [G] G4:2 -
        form a b c d

        alley · 4/4 · 104 · F · -3 · swing · swing · cats, cool, night out
        a [F] F4:.5 A4 F4:.5 C5 A4 | [C7] G4:.5 Bb4 G4:.5 E4 -
        b [F] F4:.5 A4 F4:.5 C5 A4 | [Bb] Bb4:.5 F4 Bb4:.5 [C] G4 -
        c [Bb] D4:.5 F4 D4:.5 Bb4 F4 | [F] C4:.5 F4 A4:.5 A4 -
        d [C7] G4:.5 Bb4 G4:.5 E4 C4 | [F] F4:.5 A4 G4:.5 F4 -
        form a b c d

        parrot · 4/4 · 120 · G · -5 · straight · samba · jungle, dance, heat
        a [G] D4:1.5 G4:1.5 B4 | [Am] A4:.5 B4:.5 C5 A4 -
        b [D7] D4:1.5 F#4:1.5 A4 | [G] B4:.5 A4:.5 G4 B4 -
        c [C] E4:1.5 G4:1.5 C5 | [G] B4:.5 C5:.5 B4 G4 -
        d [D7] A4:1.5 F#4:1.5 D4 | F#4:.5 A4:.5 F#4 [G] G4 -
        form a b c d

        ring · 4/4 · 100 · C · -3 · straight · bells · round in three voices; school, friends
        a [C] C4 E4 G4 E4 | [G7] F4 D4 [C] E4 -
        b [C] E4 G4:.5 G4:.5 C5 G4 | [G7] B4 G4 [C] G4 -
        c [C] G4:.5 A4:.5 G4 E4:.5 F4:.5 G4 | [G7] D4 F4 [C] C4 -
        form a b a c

        street · 4/4 · 92 · Am · -5 · swing · beat · rap: spoken-like on three notes, claps in the holes
        a [Am] A4:.5 A4:.5 A4:.5 G4:.5 A4 - | [G] G4:.5 G4:.5 G4:.5 E4:.5 D4 -
        b [F] A4:.5 A4:.5 C5:.5 A4:.5 A4 - | [G] G4:.5 A4:.5 B4:.5 A4:.5 G4 -
        c [Am] E4:.5 E4:.5 G4:.5 G4:.5 A4 - | [G] B4:.5 A4:.5 G4 [Am] A4 -
        form a b a c

        snowflake · 4/4 · 96 · D · -5 · straight · glass · snow, winter, stars
        a [D] A4 G4:.5 F#4:.5 A4:2 | [G] B4 A4:.5 G4:.5 [D] F#4 -
        b [Bm] F#4 E4:.5 D4:.5 F#4:2 | [A] A4 G4:.5 F#4:.5 E4 -
        c [G] B4 A4:.5 G4:.5 B4:2 | [D] A4 G4:.5 F#4:.5 A4 -
        d [Em] G4 F#4:.5 E4:.5 G4:2 | [A7] G4 F#4:.5 E4:.5 [D] D4 -
        form a b c d

        orbit · 4/4 · 100 · C · -3 · straight · space · planets, rockets, clouds from above
        a [C] C4 G4:2 E4 | [Em] B4 G4:2 -
        b [F] A4 C5:2 A4 | [G] G4 D4:2 -
        c [Am] C5 A4:2 E4 | [F] F4 A4:2 -
        d [F] A4 F4:2 D4 | [G7] D4 F4 [C] C4 -
        form a b c d

        lantern · 4/4 · 100 · G · -5 · straight · pipa · festivals; pentatonic G A B D E
        a [G] D4 E4:.5 G4:.5 B4 G4 | [Em] B4 A4:.5 G4:.5 E4 -
        b [G] G4 A4:.5 B4:.5 D5 B4 | [D] A4 B4:.5 G4:.5 A4 -
        c [Em] E4 G4:.5 A4:.5 B4 G4 | [D] A4 G4:.5 E4:.5 D4 -
        d [G] D5 B4:.5 A4:.5 B4 G4 | [D] A4 E4:.5 A4:.5 [G] G4 -
        form a b c d

        dragon · 4/4 · 112 · Dm · -3 · straight · drums · parades, drums, races; pentatonic D F G A C
        a [Dm] D4 F4:.5 G4:.5 A4 A4 | [C] G4 C5:.5 A4:.5 G4 -
        b [Dm] D4 F4:.5 G4:.5 A4 C5 | [F] A4 G4:.5 F4:.5 A4 -
        c [F] C5 C5:.5 A4:.5 C5 A4 | [C] G4 A4:.5 F4:.5 G4 -
        d [Dm] A4 C5:.5 A4:.5 [C] G4 F4 | [Dm] F4 D4:.5 C4:.5 D4 -
        form a b c d

        ticktock · 4/4 · 120 · C · -3 · straight · clockwork · clocks, machines, counting
        a [C] G4 E4 G4 E4 | [F] F4:.5 G4:.5 A4 [C] G4 -
        b [G7] F4 D4 F4 D4 | [C] E4:.5 F4:.5 G4 E4 -
        c [F] A4 F4 A4 F4 | [G] G4:.5 A4:.5 B4 G4 -
        d [G7] F4 D4 F4 D4 | G4:.5 F4:.5 D4 [C] C4 -
        form a b c d

        express · 4/4 · 116 · F · -3 · straight · train · trains, buses, journeys
        a [F] C4:.5 C4:.5 F4:.5 F4:.5 A4 F4 | [C] G4:.5 G4:.5 G4:.5 F4:.5 E4 -
        b [F] A4:.5 A4:.5 A4:.5 Bb4:.5 C5 A4 | [C7] Bb4:.5 Bb4:.5 A4:.5 G4:.5 G4 -
        c [Bb] D4:.5 D4:.5 F4:.5 F4:.5 Bb4 F4 | [F] A4:.5 A4:.5 G4:.5 F4:.5 C4 -
        d [C7] E4:.5 E4:.5 G4:.5 G4:.5 Bb4 G4 | A4:.5 G4:.5 E4 [F] F4 -
        form a b c d

        ferry · 6/8 · 60 · F · -3 · straight · harp · rivers, boats, evenings
        a [F] C4:2 F4 A4:3 | [Bb] Bb4:2 A4 [F] F4:2 -
        b [Dm] A4:2 G4 F4:3 | [C] G4:2 F4 E4:2 -
        c [Bb] D4:2 F4 Bb4:3 | [F] A4:2 G4 A4:2 -
        d [Gm] Bb4:2 A4 G4:3 | [C7] G4:2 E4 [F] F4:2 -
        form a b c d

        stomp · 4/4 · 92 · D · -5 · straight · tuba · bears, dinosaurs, heavy feet
        a [D] D4 D4 A4:2 | [G] B4 G4 [D] F#4 -
        b [D] D4 D4 A4:2 | [A] E4 G4 E4 -
        c [G] G4 G4 B4:2 | [D] A4 F#4 A4 -
        d [G] B4 G4 [A] E4:2 | [A7] G4 E4 [D] D4 -
        form a b c d

        picnic · 4/4 · 108 · C · -3 · straight · strum · food, garden, sunshine
        a [C] E4:.5 F4:.5 G4 G4:.5 A4:.5 G4 | [F] F4 A4 [C] G4 -
        b [Dm] D4:.5 E4:.5 F4 F4:.5 G4:.5 F4 | [G] D4 F4 D4 -
        c [F] A4:.5 B4:.5 C5 C5:.5 B4:.5 A4 | [C] G4 E4 G4 -
        d [Dm] F4:.5 G4:.5 A4 [G7] F4:.5 E4:.5 D4 | [G7] F4 D4 [C] C4 -
        form a b c d

        captain · 6/8 · 80 · G · -5 · jig · accordion · jolly ships, riddles, jokes
        a [G] D4 D4 D4 G4:2 A4 | B4:2 A4 G4:2 -
        b [C] E4 E4 E4 G4:2 C5 | [D] A4:2 G4 A4:2 -
        c [G] B4 B4 B4 D5:2 B4 | [Am] C5:2 B4 A4:2 -
        d [D7] D4 E4 F#4 A4:2 C5 | A4:2 F#4 [G] G4:2 -
        form a b c d

        robot · 4/4 · 108 · C · -3 · straight · chip · robots, inventions, computers
        a [C] C4:.5 C4:.5 G4 C4:.5 C4:.5 G4 | [F] A4 F4 [C] E4 -
        b [C] C4:.5 C4:.5 G4 C4:.5 C4:.5 G4 | [G] D4 B4 G4 -
        c [Am] A4:.5 A4:.5 E4 A4:.5 A4:.5 E4 | [F] F4 A4 F4 -
        d [G7] G4:.5 G4:.5 D4 G4:.5 G4:.5 D4 | F4 D4 [C] C4 -
        form a b c d

        chacha · 4/4 · 116 · Am · -6 · straight · latin · dancing, sports, dressing up
        a [Am] A4 E4 A4:.5 B4:.5 C5 | [G] B4 G4 B4 -
        b [F] A4 F4 A4:.5 G4:.5 A4 | [E] G#4 E4 E4 -
        c [F] C5 A4 C5:.5 B4:.5 A4 | [G] B4 G4 G4 -
        d [E7] B4 G#4 E4:.5 G#4:.5 B4 | G#4 B4 [Am] A4 -
        form a b c d

        rag · 4/4 · 112 · F · -3 · swing · piano · old days, slapstick, hurry
        a [F] C5:1.5 A4:.5 F4 A4 | [Bb] Bb4:1.5 G4:.5 F4 -
        b [C7] Bb4:1.5 G4:.5 E4 G4 | [F] A4:1.5 G4:.5 F4 -
        c [Bb] Bb4:1.5 F4:.5 D4 F4 | [F] A4:1.5 F4:.5 C4 -
        d [Gm] D4:1.5 G4:.5 [C7] Bb4 G4 | E4:1.5 G4:.5 [F] F4 -
        form a b c d

        owl · 4/4 · 92 · Am · -6 · straight · night · night, caves, a little spooky
        a [Am] E4 A4:.5 B4:.5 C5 A4 | [E] B4 G#4 E4 -
        b [Am] E4 A4:.5 B4:.5 C5 A4 | [Dm] A4 F4 A4 -
        c [F] A4 F4:.5 G4:.5 A4 C5 | [C] G4 E4 G4 -
        d [Dm] F4 A4:.5 F4:.5 [E] E4 G#4 | [E7] B4 G#4 [Am] A4 -
        form a b c d

        harvest · 6/8 · 84 · D · -4 · jig · fiddle · farm, animals, running
        a [D] F#4 G4 A4 A4:2 F#4 | [G] G4 A4 B4 [D] A4:2 -
        b [D] F#4 G4 A4 A4:2 F#4 | [A] E4 F#4 G4 E4:2 -
        c [G] B4 A4 G4 B4:2 G4 | [D] A4 G4 F#4 A4:2 -
        d [Em] G4 F#4 E4 [A] E4:2 C#4 | E4 F#4 E4 [D] D4:2 -
        form a b c d

        balloons · 4/4 · 124 · G · -5 · straight · polka · birthdays, parties, gifts
        a [G] B4:.5 C5:.5 D5 B4 G4 | [C] E4:.5 F#4:.5 G4 E4 -
        b [D] A4:.5 B4:.5 C5 A4 F#4 | [G] D4:.5 E4:.5 G4 B4 -
        c [C] C5:.5 B4:.5 C5 G4 E4 | [G] B4:.5 A4:.5 B4 G4 -
        d [D7] A4:.5 G4:.5 F#4 A4 C5 | A4:.5 F#4:.5 D4 [G] G4 -
        form a b c d

        caravan · 4/4 · 100 · Em · -6 · straight · oud · deserts, far lands, treasure, magic lamps
        a [Em] E4:1.5 F#4:.5 G4 B4 | [Am] A4:.5 B4:.5 A4 E4 -
        b [Em] G4:1.5 A4:.5 B4 G4 | [B] F#4:.5 G4:.5 F#4 D#4 -
        c [C] G4:1.5 A4:.5 C5 G4 | [D] A4:.5 B4:.5 A4 F#4 -
        d [Am] C5:1.5 B4:.5 A4 E4 | [B7] F#4:.5 A4:.5 F#4 [Em] E4 -
        form a b c d

        schoolbell · 4/4 · 116 · F · -3 · straight · march · school, letters, questions
        a [F] C5 A4 F4:.5 G4:.5 A4 | [C] G4 E4 C4 -
        b [F] C5 A4 F4:.5 G4:.5 A4 | [Bb] Bb4 D4 F4 -
        c [Bb] D4 F4 Bb4:.5 A4:.5 G4 | [F] A4 F4 A4 -
        d [C7] G4 E4 G4:.5 A4:.5 Bb4 | G4 E4 [F] F4 -
        form a b c d

        hiccup · 4/4 · 112 · C · -3 · straight · boing · jokes, accidents, doctors; holes for a sound
        a [C] C5 - G4 E4 | [F] F4:.5 G4:.5 A4 F4 -
        b [G] B4 - G4 D4 | [C] E4:.5 F4:.5 G4 E4 -
        c [F] A4 - F4 C4 | [G] D4:.5 E4:.5 F4 D4 -
        d [G7] B4 - G4 F4 | D4:.5 E4:.5 D4 [C] C4 -
        form a b c d

        farewell · 4/4 · 84 · G · -5 · straight · warm · goodbye, thank you, family, friendship
        a [G] B4:1.5 A4:.5 G4 D4 | [C] E4 G4 [G] G4 -
        b [Em] G4:1.5 A4:.5 B4 G4 | [D] A4 F#4 A4 -
        c [C] C5:1.5 B4:.5 G4 E4 | [G] B4 A4 B4 -
        d [Am] C5:1.5 A4:.5 [D7] F#4 A4 | C5 A4 [G] G4 -
        form a b c d

        heartbeat · 4/4 · 96 · G · -5 · straight · pulse · the body, sports, faster and faster
        a [G] G4 G4 B4:.5 A4:.5 G4 | [D] A4 A4 F#4 -
        b [Em] G4 G4 B4:.5 A4:.5 G4 | [C] C5 G4 E4 -
        c [G] D4 D4 G4:.5 A4:.5 B4 | [D] A4 F#4 A4 -
        d [C] G4 E4 [D7] C5:.5 A4:.5 F#4 | A4 F#4 [G] G4 -
        form a b c d

        gallop · 4/4 · 120 · D · -5 · skip · hooves · horses, cowboys, old coaches
        a [D] A4:.5 A4:.5 F#4 A4:.5 A4:.5 D5 | [G] B4 D5 [A] A4 -
        b [D] A4:.5 A4:.5 F#4 A4:.5 A4:.5 F#4 | [A] E4 G4 E4 -
        c [G] B4:.5 B4:.5 G4 B4:.5 B4:.5 G4 | [D] A4 F#4 D4 -
        d [A7] E4:.5 E4:.5 G4 E4:.5 E4:.5 G4 | A4 E4 [D] D4 -
        form a b c d

        stadium · 4/4 · 120 · C · -3 · straight · cheer · teams, races, records; call and answer
        a [C] G4 G4 - - | [C] E4:.5 G4:.5 C5 G4 -
        b [F] A4 A4 - - | [G] B4:.5 A4:.5 G4 D4 -
        c [Am] C5 C5 - - | [F] A4:.5 G4:.5 F4 A4 -
        d [G7] B4 G4 F4 D4 | F4:.5 E4:.5 D4 [C] C4 -
        form a b c d

        island · 4/4 · 104 · G · -5 · straight · reggae · holidays, beach, no hurry
        a [G] - B4:.5 B4:.5 D5 B4 | [C] C5:.5 B4:.5 G4 E4 -
        b [D7] - A4:.5 A4:.5 C5 A4 | [G] B4:.5 A4:.5 G4 D4 -
        c [C] - G4:.5 G4:.5 C5 G4 | [G] B4:.5 C5:.5 D5 B4 -
        d [D7] - C5:.5 A4:.5 F#4 A4 | E4:.5 F#4:.5 A4 [G] G4 -
        form a b c d

        raindrops · 6/8 · 69 · C · -3 · straight · drops · rain, water, small animals
        a [C] G4 - E4 G4 - E4 | [F] F4 G4 A4 [C] G4:2 -
        b [G7] F4 - D4 F4 - D4 | [C] E4 F4 G4 E4:2 -
        c [F] A4 - F4 C5 - A4 | [C] G4 A4 G4 E4:2 -
        d [Dm] F4 - D4 [G7] F4 - D4 | F4 E4 D4 [C] C4:2 -
        form a b c d
        """;

    /// <summary>
    /// What each band plays in a bar, a sign for each half beat (in 6/8 each eighth). The bass: R root, 3 third, 5 fifth. Chords: x struck, X held for the bar,
    /// d and u strummed down and up, 1 to 3 a single note from below, 4 the lowest one an octave up. Drums: k kick, s brush, h shaker, c clap, w and v woodblocks,
    /// t triangle.
    /// </summary>
    public const string Bands = """
        march: Tuba R...5... | Accordion ..x...x. | k...k... | ..s...ss
        lullaby: Harp R..... | Harp .12321
        strum: Bass R...5... | Ukulele d.du.udu | h.hhh.hh | ......c.
        accordion: Tuba R..5.. | Accordion ..x..x | k..... | ...s.s
        waltz: Bass R..... | Accordion ..x.x. | t.....
        swing: Bass R.3.5.3. | Piano ...x...x | h.hhh.hh | ..s...s.
        samba: Bass R..5R..5 | Ukulele d.du.ud. | hhhhhhhh | w..w..w.
        bells: Bass R...5... | Glockenspiel 1.3.2.3. | ....t...
        beat: Bass R..R..5. | Piano x....... | k..k..k. | ..c...c. | hhhhhhhh
        glass: Bass R....... | Glass 1.2.3.4. | t.......
        space: Bass R....... | Pad X....... | Glass ....4..3
        pipa: Bass R...5... | Pipa 1.232.3. | w...v... | t.......
        drums: Bass R...R... | Pipa x..x..x. | k..kk.k. | w.w.www.
        clockwork: Bass R...5... | Glockenspiel ..3...2. | w.v.w.v.
        train: Bass R.R.5.5. | Ukulele ..d...d. | s.sss.ss | k...k...
        harp: Harp R..... | Harp .12321
        tuba: Tuba R.....5. | Accordion ..x...x. | k...k... | ..s...s.
        chip: Bass R.R.5.R. | Xylophone 1.3.2.3. | w...w... | ..h...h.
        latin: Bass R..5..R. | Piano ..x..x.. | h.hhh.hh | w..w..ww
        piano: Tuba R...5... | Piano ..x...x. | ..w...w.
        night: Bass R....... | Harp ..1.2.3. | ......v.
        fiddle: Bass R..5.. | Ukulele ..d.du | k..c..
        polka: Tuba R...5... | Accordion ..x...x. | k...k... | ..s.s.s.
        oud: Bass R....... | Pipa 1..2.1.3 | k..k.k.. | h.h.h.h.
        boing: Bass R...5... | Ukulele ..d...d. | v.....w.
        warm: Bass R...5... | Harp .1232.32
        pulse: Bass R...R... | Ukulele ..d...d. | kk..kk..
        hooves: Bass R...5... | Ukulele ..d...d. | w.vww.vw
        cheer: Bass R...5... | Piano x....... | k...k... | c.c.ccc.
        reggae: Bass R..5.R.. | Ukulele ..d...d. | k...k... | h.hhh.hh
        drops: Bass R..... | Glockenspiel 1.32.3 | w.....
        """;
}
