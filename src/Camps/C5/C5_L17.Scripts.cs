/*
 * Gives V8 its own type of part, with all behaviour inherited from LookThenDrag.
 */
namespace Kestova.Camps;

public class C5_L17_V8 : LookThenDrag;
