namespace Kestova.Camps;

public class C5_L23_V6 : LookThenDragAll;
